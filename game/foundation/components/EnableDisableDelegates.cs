/// Tells other code when its object is switched on and off.
public class EnableDisableDelegates : Behaviour
{
    public Action onEnable, onDisable;

    public override void OnEnabled() => onEnable?.Invoke();
    public override void OnDisabled() => onDisable?.Invoke();
}
