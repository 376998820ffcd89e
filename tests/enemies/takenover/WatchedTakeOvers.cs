/// The yard in which a level's logic notices take-overs.
public class WatchedTakeOvers : PlayTest
{
    [Fact]
    public void ALevelNoticesWhenABeastIsTakenLeftAndLost()
    {
        GlobalParam.GlobalGameParam = null;
        Scenes.Load("SC1-LogicYard");
        Until(() => PlayerNetSpawner.SpawnedPlayers.Count > 0);
        var guide = Scenes.FindFirst<YardGuide>();
        guide.GoTo(Array.IndexOf(guide.names, "Take-overs"));
        var started = Scenes.FindFirst<ControlStartSwitchCondition>();
        var burrow = started.Get<EnemySpawnerActivable>();
        var told = new List<string>();
        foreach (var condition in burrow.Object.GetAll<SwitchCondition>()) condition.ConditionChangedEvent += (from, status, _) => { if (status) told.Add(from.GetType().Name); };
        burrow.Activate();
        Until(() => Scenes.FindAll<AI2DController>().Any(foe => foe.isControllable && foe.IsIn(StateNames.NormalMoveState)));
        var hound = Scenes.FindAll<AI2DController>().First(foe => foe.isControllable);
        hound.SetPosition(burrow.target.Position);              // away from the bell, which uses the same button
        hound.HealthManager.SetLifeTo(0);
        GameLoop.RunFor(0.5);
        PlayerNetSpawner.SpawnedPlayers[0].SetPosition(hound.GetPosition() + new Vector3(-3, 0.2f, 0));
        GameLoop.RunFor(0.4);
        Until(() => PlayerCamera.IsInCamera(PlayerNetSpawner.SpawnedPlayers[0].GetPosition()));
        Tap(KeyCode.L);
        Until(() => PlayerNetSpawner.SpawnedPlayers is [{ isControlled: true } beast] && beast.stateMachine.IsStateActive(StateNames.NormalMovement), 3);
        Assert.Equal(["ControlStartSwitchCondition"], told);
        var ridden = PlayerNetSpawner.SpawnedPlayers[0];
        GameLoop.RunFor(0.6);
        Tap(KeyCode.L);
        Until(() => told.Count == 2, 1);
        PrefabPool.Release(ridden.Object);
        Assert.Equal(["ControlStartSwitchCondition", "ControlEndSwitchCondition", "ControlledDeathSwitchCondition"], told);
    }
}
