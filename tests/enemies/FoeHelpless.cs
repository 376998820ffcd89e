using Brondelix.Content;

/// An enemy that is stunned, frozen, held, led or beaten.
public class FoeHelpless : GroundFoeTest
{
    [Fact]
    public void ASecondStrongStunReplacesTheTintOfTheFirst()
    {
        var kind = Kind(Peaceful);
        var foe = Engaged(kind.Get<AI2DController>().graphics.With<MeshRenderer>(m => m.SharedMaterial = new()).With<PixelShaderPresets>().Transform.Parent.Object);
        int ends = 0;
        foe.OnExitStrongStun += () => ends++;
        foreach (string tint in new[] { PixelShaderPresets.Hit, PixelShaderPresets.Dash })
        {
            Stunner.Stun([foe], new(1, 1, false, tint));
            Wait(0.5f);
        }
        Assert.Equal((false, true, 0), (IsTinted(PixelShaderPresets.Hit), IsTinted(PixelShaderPresets.Dash), foe.Animator.speed));
        Assert.Equal(0.55f, Until(() => foe.IsIn(StateNames.AfterAttack)), 0.06f);
        Assert.Equal((false, 1, 1, Freeze.Rotation), (IsTinted(PixelShaderPresets.Dash), ends, foe.Animator.speed, foe.RigidB2D.Frozen));

        bool IsTinted(string preset) => foe.pixelShaderPresetsComponent.IsApplied(preset);
    }

    [Fact]
    public void AStunCanStillBeMadeLongerWhileTheFoeComesRound()
    {
        var foe = Engaged(Kind(Peaceful));
        foe.AnimatorPlay("Hit");
        Stunner.Stun(foe, 0.1f, 0.1f);
        Wait(0.15f);
        foe.SendMessageToStateMachine(PlayerStateMachineMessage.UpdateStunDuration, 2f);
        Assert.Equal(2, Until(() => !foe.IsIn(StateNames.Stun)), 0.4f);
    }

    [Theory]
    [InlineData(StateNames.Grabbed, false)]
    [InlineData(StateNames.Puppet, false)]
    [InlineData(StateNames.Defend, false)]
    [InlineData(StateNames.charge, false)]
    [InlineData(StateNames.Attack, true)]
    public void SomeStatesPreventAStunButNoneDeath(string state, bool isStunned)
    {
        var foe = Engaged(Kind(Peaceful));
        Send(foe, state);
        Stunner.Stun(foe, 1, 1);
        Assert.Equal(isStunned, foe.IsIn(StateNames.Stun));
        foe.Death();
        Stunner.Stun(foe, 1, 1);
        Assert.Equal(StateNames.Dead, StateOf(foe));
    }

    [Fact]
    public void AFrozenFoeHasOneLifeUntilItThaws()
    {
        var foe = Engaged(Kind(Peaceful));
        Send(foe, StateNames.Frozen);
        Wait(4.9f);
        Assert.Equal((1, 0), (foe.HealthManager.CurrentLife, foe.Animator.speed));
        Wait(0.2f);
        Assert.Equal((9, 1), (foe.HealthManager.CurrentLife, foe.Animator.speed));
    }

    [Theory]
    [InlineData(StateNames.Attack, StateNames.AfterAttack)]
    [InlineData(StateNames.Puppet, StateNames.Puppet)]
    public void APausedFoeCarriesOnButDropsItsAttack(string before, string after)
    {
        var foe = Engaged(Kind(Peaceful));
        Send(foe, before);
        Send(foe, StateNames.DisableTemporarily, 2f);
        Assert.Equal(2, Until(() => !foe.IsIn(StateNames.DisableTemporarily)), 0.05f);
        Assert.Equal(after, StateOf(foe));
    }

    [Fact]
    public void AFoeSentToAPointRunsThere()
    {
        var foe = Engaged(Kind(Peaceful));
        Send(foe, StateNames.FastRunTransition, new FastRunTransitionParam { target = new(70, 0), tolerance = 0.5f, speedRatio = 2, directionAtEnd = -1 });
        Until(() => !foe.IsIn(StateNames.FastRunTransition), 3);
        Assert.Equal((70, -1, true), (MathF.Round(X(foe) / 2) * 2, foe.GetSpriteDirection(), foe.EnableInputs));
    }

    [Fact]
    public void AFoeThatFallsApartIsReplacedByOneFacingTheSameWay()
    {
        var foe = Engaged(Kind(Peaceful));
        var ruin = new EnemyDeconstruction { delayBeforeReconstruction = 1, newObjectToContruct = Kind(Peaceful) };
        foe.stateMachine.rootState.AddChild(ruin, StateNames.Dead);
        ruin.Init();
        foe.Death();
        Assert.Equal(1, Until(() => foe == null), 0.05f);
        Assert.Equal(-1, Assert.Single(Scenes.FindAll<AI2DController>()).GetSpriteDirection());
    }

    [Fact]
    public void ABeatenFoeFliesAwayFromItsKiller()
    {
        var kind = Kind(Peaceful);
        foreach (var (killer, side) in new[] { (hero.Object, -1), (null, 1) })
        {
            var foe = Spawn(kind, -60);
            Wait(0.3f);
            foe.Death(killer);
            Wait(0.3f);
            Assert.True((X(foe) + 60) * side > 3);
            Until(() => !foe.Object.Active, 2);
        }
    }
}
