namespace ScriptActions;

/// Teleports enemies that wait for a rider: beaten ones, and those that heroes have steered and left.
public class TeleportWaitingControlled : ScriptAction
{
    const float minDist = 3;                                    // units: enemies who are nearer stay

    public ScriptVariable<SceneObject> teleportTarget = new();

    // Without a place, the script waits for ever.
    public override void OnEnter()
    {
        if (!ObjectOf(teleportTarget).Is(out var place)) return;
        foreach (var enemy in PlayerNetSpawner.EmptyControlledAndWaitingControllableControllers)
            if (enemy != null && Vector2.Distance(enemy.GetPosition().Flat(), place.Transform.Position.Flat()) > minDist) Teleport(enemy, place.Transform.Position);
        Finish();
    }

    static void Teleport(Custom2DController enemy, Vector3 to)
    {
        RosterEffects.SendLight(enemy.GetPosition(), to);
        MovementUtility.ShowTeleport(enemy, Color.White);
        enemy.SetPosition(to);
        MovementUtility.ShowTeleport(enemy, Color.White);
    }
}
