/// Switches things on as soon as players may move.
public class EnableGameObjectOnLoadingEnded : Behaviour
{
    public SceneObject[] toEnable = [];

    public override void OnEnabled() => EventManager.AddListener(CustomMessage.EndOfLoading, EnableAll);
    public override void OnDisabled() => EventManager.RemoveListener(CustomMessage.EndOfLoading, EnableAll);

    public void EnableAll(object obj)
    {
        foreach (var each in toEnable)
            if (each != null) each.Active = true;
    }
}
