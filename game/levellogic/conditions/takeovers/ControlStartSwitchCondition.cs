/// Reports when a hero takes over an enemy that came from this condition's spawners.
public class ControlStartSwitchCondition : TakeOverSwitchCondition
{
    public override void OnEnabled() => EventManager.AddListener(CustomMessage.StartOfControlNPC, OnEnemyStartControl);
    public override void OnDisabled() => EventManager.RemoveListener(CustomMessage.StartOfControlNPC, OnEnemyStartControl);

    public void OnEnemyStartControl(object sender)
    {
        if (sender is not SceneObject enemy) return;
        if (TryRecord(enemy)) OnConditionChanged(true, !triggerOnlyOnce);
        else if (controlledEnemies.Contains(enemy)) OnConditionChanged(true, false);
    }
}
