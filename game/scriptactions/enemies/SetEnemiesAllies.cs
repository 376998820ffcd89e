namespace ScriptActions;

/// Turns all enemies that can become allies into allies. They follow the first hero.
public class SetEnemiesAllies : OneShotAction
{
    protected override void Act()
    {
        var leader = PlayerNetSpawner.SpawnedPlayers.Concat(PlayerNetSpawner.SpawnedPlayersAndDeadPlayers).FirstOrDefault(static hero => hero != null);
        foreach (var each in EnemiesManager.singleton.GetAllEnemies(copy: true))
        {
            if (!each.Get<AI2DController>().Is(out var enemy) || !enemy.canBecomeAlly) continue;
            enemy.SetAlly(leader);
            enemy.stateMachine.TransitionTo(StateNames.NormalMovement);
        }
    }
}
