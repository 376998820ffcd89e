using static Brondelix.Engine.PadElement;

/// A change of form can end at any moment, and must always leave a whole hero.
public class Interruptions : RosterTest
{
    /// `StartX` is in units. `Swelling`, `Arriving` and `Playing` are the seconds from the press to the interruption.
    /// `Cracking` isn't a time: it stands for an interruption while the hero changes back.
    const float StartX = 14;
    const float Swelling = 0.2f, Arriving = 0.7f, Playing = 2, Cracking = -1;

    public enum End { Cutscene, Death, AnotherHero, Leaving, Shrinking, ScriptedRun, Pause }

    PlayerControllerCustom Changed(int which)
    {
        int player = which;
        Join([.. Enumerable.Range(1, player)]);
        Wait(1);
        SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(which == Borrak ? SkillType.powerUpBorrak : SkillType.powerUpPellwin, 0);
        foreach (float end in new[] { StartX - 22, StartX + 21 }) Block(end);
        Put(player, StartX);
        Wait(0.5f);
        return HeroOf(player);
    }

    // Blocks the way, or the cat would run on and on.
    static void Block(float x)
    {
        var block = new SceneObject("Block") { Layer = Layers.Ground };
        block.Transform.Position = new(x, Floor + 20, 0);
        block.Add<BoxCollider>().size = new(2, 44);
    }

    static string Condition(PlayerControllerCustom hero) => string.Join(" ", hero.EnableInputs, hero.GetDamageReceiverActivated(), hero.CanFlipCharacter, hero.CanPerformUturn, hero.FightP.canBeGrabbed,
        hero.DisabledGravity, hero.customGravity, hero.stateMachine.GetLowestActiveStateTag(), hero.Invisible, hero.Hidden, hero.Enabled, hero.FightP.Enabled, hero.inputHandler.Enabled,
        string.Join(",", hero.PhysicColComp.Select(each => (each.Enabled, each.IsTrigger, each.Layer))), string.Join(",", hero.shadows.Select(each => each.forceHidden)), hero.Animator.speed,
        hero.customAnimator.MeshRenderer.IsOnAndActive, hero.RigidB2D.Simulated, string.Join(",", Enumerable.Range(0, hero.Transform.ChildCount).Select(i => hero.Transform.Child(i).Object).Where(each => each.Active).Select(each => each.Name).Order()), hero.RigidB2D.Kind, hero.Transform.LocalScale.Y);

    [Theory]
    [InlineData(Borrak, End.Cutscene), InlineData(Borrak, End.Death), InlineData(Borrak, End.AnotherHero), InlineData(Borrak, End.Leaving), InlineData(Borrak, End.ScriptedRun), InlineData(Borrak, End.Pause)]
    [InlineData(Pellwin, End.Cutscene), InlineData(Pellwin, End.Death), InlineData(Pellwin, End.AnotherHero), InlineData(Pellwin, End.Leaving), InlineData(Pellwin, End.ScriptedRun), InlineData(Pellwin, End.Pause)]
    public void AnyEndOfATransformationLeavesAWholeHero(int which, End end)
    {
        var hero = Changed(which);
        var whole = Condition(hero);
        foreach (float moment in new[] { Swelling, Arriving, Playing, Cracking })
        {
            hero = HeroOf(which);
            var forms = hero.TransformationManager;
            hero.FightP.CurrentPowerUpRessource = 100;
            pads[which].Press(RightTrigger);
            Wait(0.1f);
            Assert.True(forms.IsTransformedOrChanging, $"He doesn't change: {Condition(hero)}");
            if (moment > 0) Wait(moment - 0.1f);
            else
            {
                Wait(1.5f);
                hero.GoOutOfTransformation();
                Wait(0.1f);
                Assert.True(forms.IsInTransitionTransform_Out || !forms.IsTransformed);        // off screen, the change is over at once
            }
            pads[which].Release(RightTrigger);
            Interrupt(end, which);
            Assert.True(GameLoop.RunUntil(() => Lives(which) && HeroOf(which).TransformationManager is { IsTransformedOrChanging: false }, 12), $"{end} at {moment}: {Tell(hero)}");
            Put(which, StartX);
            Wait(2);
            Assert.True(whole == Condition(HeroOf(which)), $"{end} at {moment}: not {whole} but {Tell(HeroOf(which))}");
            Assert.Single(HeroOf(which).TransformationManager.Controllers, body => !body.Invisible);
        }
    }

    static string Tell(PlayerControllerCustom hero)
    {
        var forms = hero.TransformationManager;
        return $"{hero.Name} at {hero.GetPosition()} dead {hero.IsDead}, life {hero.HealthManager.CurrentLife}, changed {forms.IsTransformed} {forms.IsInTransitionTransform_In} {forms.IsInTransitionTransform_Out}, {Condition(hero)} / form {forms.Form.GetPosition()} {forms.Form.Animator.State().Name} {Condition(forms.Form)} / living {string.Join(",", Living.Select(each => each.Name + each.playerIdInputs))}";
    }

    void Interrupt(End end, int which)
    {
        var live = HeroOf(which);
        switch (end)
        {
            case End.Cutscene:
                CinematicManager.StartFastCinematic(true, canSkip: false);
                Wait(0.5f);
                CinematicManager.EffectiveEndCine();
                break;
            case End.Death:
                int fallen = live.UniquePlayerPrefabID;
                live.HealthManager.SetLifeTo(0);
                Wait(4);
                Assert.True(!Lives(which) || HeroOf(which).UniquePlayerPrefabID != fallen, Tell(live));
                if (!Lives(which)) Tap(which, South);
                Wait(0.5f);
                if (!Lives(which)) PlayerNetSpawner.ResurectEveryOne(Vector2.Zero);       // no other hero was free
                Assert.True(GameLoop.RunUntil(() => Lives(which), 5), Tell(live));
                PlayerNetSpawner.EntryOf(fallen).spawningInfo.Reset(false, 1);
                PlayerNetSpawner.ChangePlayerTo(HeroOf(which), fallen, false, true);
                Wait(3);                                        // a hero who has just come back can't be hurt
                break;
            case End.AnotherHero:
                int own = live.UniquePlayerPrefabID;
                Assert.True(PlayerNetSpawner.ChangePlayerTo(live, own, true, true), Tell(live));
                break;
            case End.Leaving:
                PlayerNetSpawner.DesactivateHardware(which, false, true);
                Wait(1);
                Join(which);
                break;
            case End.ScriptedRun:
                live.stateMachine.TransitionTo(StateNames.FastRunTransition, new FastRunTransitionParam { target = new(live.GetPosition().X + 3, live.GetPosition().Y), tolerance = 1, speedRatio = 1 });
                break;
            case End.Pause:
                PlayerUI.Current.PauseUnPause();
                Wait(0.5f);
                PlayerUI.Current.PauseUnPause();
                Wait(0.2f);
                HeroOf(which).TransformationManager.TransformBackNow();
                break;
        }
    }
}
