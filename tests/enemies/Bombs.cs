using Brondelix.Content;
using Brondelix.Content.Puppets;

/// Walking bombs, a flying diver, and a bomber that flies its round. Nothing is drawn.
public class Bombs : GroundFoeTest
{
    static SceneObject Bomb(Action<ExplosiveStateMachine> set = null)
    {
        var kind = Kind<ExplosiveStateMachine>();
        kind.GetBelow<Animator>().graph = FoeAnimator.For("Poppy");
        set?.Invoke(kind.Get<ExplosiveStateMachine>());
        return kind;
    }

    static bool Swells(AI2DController bomb) => bomb.IsAnimatorStateWithNameActive("WaitingToExplose");

    [Fact]
    public void ABombSwellsBurstsAndComesBackUnlit()
    {
        var kind = Bomb();
        var bomb = Spawn(kind, 20);
        Until(() => Swells(bomb));
        Assert.Equal(2, Until(() => bomb.IsDead), 0.1f);
        Until(() => !bomb.Object.Active);
        Assert.Same(bomb, Spawn(kind, 30));
        Watch(0.5f, () => Assert.False(bomb.IsDead || Swells(bomb)));
        Until(() => Swells(bomb));
    }

    [Fact]
    public void ABombBurstsEvenIfNobodyComesNear()
    {
        var bomb = Spawn(Bomb(m => (m.goNearPlayer.distanceWhenStartingToExplode, m.goNearPlayer.timBeforeExploseByItself) = (0, 3)), 20);
        Until(() => bomb.IsIn(StateNames.FightGoNearPlayer));
        Assert.Equal(5, Until(() => bomb.IsDead), 0.2f);
    }

    [Fact]
    public void ABlowPutsABombOutForFiveSecondsEvenThroughAStun()
    {
        var bomb = Spawn(Bomb(), 20);
        Until(() => Swells(bomb));
        bomb.FireOnReceiveHitEvent();
        Assert.Equal(StateNames.Stopped, StateOf(bomb));
        Send(bomb, StateNames.Stun);
        Assert.Equal(StateNames.Stopped, StateOf(bomb));
        bomb.stateMachine.TransitionTo(StateNames.Stun, new Stunner.StunParameters(), forceTransition: true);
        Until(() => StateOf(bomb) == StateNames.Stopped, 1);
        Assert.Equal(5, Until(() => bomb.IsIn(StateNames.FightGoNearPlayer)), 0.1f);
        Assert.Equal(2, Until(() => bomb.IsDead), 0.3f);
    }

    [Fact]
    public void ADiverKeepsFlyingAfterAStun()
    {
        var kind = Kind<EnemyGroundAndAirStatemachine>(EnemySizeType.flying).AttacksAfter(-1, -1);
        kind.GetBelow<Animator>().graph = FoeAnimator.For("Diver");
        var diver = Spawn(kind, 10);
        Until(() => diver.IsIn(StateNames.GroundAir_AirToTarget));
        Send(diver, StateNames.AfterAttack);
        Until(() => diver.GetRigidPosition().Y > 8);
        Send(diver, StateNames.Stun, new Stunner.StunParameters { physicFreezeDuration = 0.1f });
        Until(() => diver.IsIn(StateNames.GroundAir_AirToTarget), 1);
        Watch(6, () => Assert.True(diver.GetRigidPosition().Y > 6));
    }

    [Fact]
    public void ABomberFliesItsRoundWhereEachLifeBegins()
    {
        var kind = SimpleFoe.Body("Flier", StateNames.NormalMovement, life: 7, width: 4, height: 5);
        var round = new SceneObject("Round", kind.Transform);
        Transform left = new SceneObject("Left", round.Transform).At(-10, 5).Transform, right = new SceneObject("Right", round.Transform).At(10, 5).Transform;
        kind.WithState<BomberChargeStateHolder>(StateNames.NormalMovement, h =>
        {
            (h.state.targetHolder, h.state.speed) = (round.Transform, 160);
            h.state.allTargets = [new() { target = left, shoot = false }, new() { target = right, shoot = false }];
        });
        foreach (float x in new[] { 0, 60f })
        {
            var bomber = EnemiesManager.SpawnEnemy(kind, new(x, 20, 0));
            var seen = new List<float>();
            Watch(5, () => seen.Add(bomber.Transform.Position.X - x));
            Assert.Equal((-9, 9), (seen.Min(), seen.Max()), Nearly);
            PrefabPool.Release(bomber);
        }
    }

    static bool Nearly((float, float) one, (float, float) other) => MathF.Abs(one.Item1 - other.Item1) < 1 && MathF.Abs(one.Item2 - other.Item2) < 1;
}
