namespace ScriptActions;

/// Lets a character fight on the side of the heroes or of the enemies, until the character is reset.
public class SetFightColliderLayers : OneShotAction
{
    public enum LayerType { Player = 0, Enemy = 1 }

    public ScriptVariable<SceneObject> target = new();
    public LayerType type;

    protected override void Act()
    {
        if (!ObjectOf(target).Is(out var thing) || !thing.GetBelow<Custom2DController>().Is(out var character)) return;
        if (type == LayerType.Player) character.ChangeSide(Layers.PlayerFightCollider, Layers.PlayerDamageReceiver);
        else character.ChangeSide(Layers.DamageToPlayer, Layers.EnemyDamageReceiver);
    }
}
