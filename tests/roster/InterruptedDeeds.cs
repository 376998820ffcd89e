using Brondelix.Content;
using static Brondelix.Engine.PadElement;

/// Anything may interrupt what a hero is doing. A moment later the player has a whole hero again, and nothing is left over.
public class InterruptedDeeds : TakeOverTest
{
    const float Place = -20;

    [KeepOnReset]
    static readonly Dictionary<string, Action<InterruptedDeeds>> deeds = new()
    {
        ["winds up"] = p => p.Hold(North, 0.4f),
        ["strikes"] = p => p.Hold(West, 0.1f),
        ["dashes"] = p => p.Hold(RightStickX, 0.1f),
        ["jumps"] = p => p.Hold(South, 0.25f),
        ["is a child"] = p => p.Eat("berry"),
        ["leaps on a beast"] = p => p.Leap(),
        ["carries a friend"] = p => p.Lift(0, 1),
        ["is carried"] = p => p.Lift(1, 0),
        ["has eaten soap"] = p => p.Eat("soap"),
        ["is in a tube"] = p => p.EnterTube(),
    };

    [KeepOnReset]
    static readonly Dictionary<string, Action<InterruptedDeeds>> events = new()
    {
        ["a scene"] = p => { CinematicManager.StartFastCinematic(true, canSkip: false); Wait(1); p.Rest(); CinematicManager.EffectiveEndCine(); },
        ["a wound"] = p => { p.Rest(); Stunner.Stun(Slot(0).spawnedPlayer, 0.5f, 0.5f); },
        ["a berry"] = p => { p.Rest(); p.Eat("berry"); },
        ["a friend who lifts him"] = p => { p.Rest(); p.Lift(1, 0); Wait(0.7f); p.Tap(1, East); },
        ["another hero"] = p => { p.Rest(); p.Tap(0, RightShoulder); },
    };

    public static TheoryData<string> Deeds => [.. deeds.Keys];

    void Hold(PadElement button, float seconds)
    {
        pads[0].Press(button);
        Wait(seconds);
    }

    void Rest()
    {
        foreach (var button in new[] { North, West, RightStickX, South }) pads[0].Release(button);
    }

    readonly List<SceneObject> brought = [];

    SceneObject Bring(SceneObject template, Vector3 at)
    {
        var thing = EngineObject.Copy(template, at with { Z = 0 }, Quaternion.Identity);
        brought.Add(thing);
        return thing;
    }

    void Eat(string treat)
    {
        Bring(Treats.Of(treat), Slot(0).spawnedPlayer.GetCenterPosition());
        Wait(0.3f);
    }

    void Lift(int player, int friend)
    {
        float side = HeroOf(player).Facing;
        HeroOf(player).SetPosition(Slot(friend).spawnedPlayer.GetPosition() - new Vector3(4 * side, 0, 0));
        Wait(0.2f);
        Tap(player, East);
        Wait(0.3f);
    }

    void Leap()
    {
        brought.Add(Beaten(Place + 3).Object);
        PressGrab(0);
        Wait(0.2f);
    }

    void EnterTube()
    {
        Bring(PostTubes.Tube(new(30, 44)), Slot(0).spawnedPlayer.GetCenterPosition());
        Wait(0.4f);
    }

    static List<string> Shown => [.. Scenes.FindAll<PrefabPool.PooledObject>().Where(each => each.IsOnAndActive && each.Get<Custom2DController>() == null).Select(each => each.model.Name)];

    [Theory, MemberData(nameof(Deeds))]
    public void TheHeroIsWholeAfterwards(string deed)
    {
        Join(1);
        Wait(4);
        var before = Shown;
        Assert.All(events, happens =>
        {
            Put(0, Place);
            Put(1, Place + 14);
            Wait(0.5f);
            deeds[deed](this);
            happens.Value(this);
            Wait(1);
            if (BeastOf(0) != null)
            {
                Until(() => BeastOf(0).IsIn(StateNames.NormalMovement));
                Assert.Equal(2, Living.Count);                  // the beast counts instead of its rider
                PressGrab(0);
            }
            Until(() => HeroOf(0) is { EnableInputs: true } hero && hero.stateMachine.IsStateActive(StateNames.NormalMovement) && Slot(0).playerSubTypeIndex != PlayerSubType.Child, 25);
            foreach (var each in brought) if (each != null) EngineObject.Destroy(each);
            brought.Clear();
            Put(0, Place);
            Put(1, Place + 14);
            Wait(1);
            AssertWhole();
        });
        Wait(5);
        Assert.Empty(Shown.Except(before));
    }

    [Fact]
    public void AFormsEffectsDisappearWithIt()
    {
        SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(SkillType.powerUpBorrak, 0);
        PlayerNetSpawner.ChangePlayerTo(HeroOf(0), Borrak, false, true);
        Wait(1);
        Put(0, Place);
        Wait(0.5f);
        HeroOf(0).FightP.CurrentPowerUpRessource = 100;
        Tap(0, RightTrigger);
        Until(() => HeroOf(0).isTransformation);
        Wait(0.5f);
        EnterTube();
        Until(() => HeroOf(0).EnableInputs);
        Wait(0.2f);
        Assert.Contains("Postmark", Shown);
        HeroOf(0).GoOutOfTransformation();
        Until(() => !HeroOf(0).isTransformation);
        Wait(0.2f);
        Assert.DoesNotContain("Postmark", Shown);
    }

    void AssertWhole()
    {
        var hero = HeroOf(0);
        foreach (var (way, side) in new[] { (DpadRight, 1), (DpadLeft, -1) })
        {
            float from = hero.GetPosition().X;
            pads[0].Press(way);
            Wait(0.5f);
            pads[0].Release(way);
            Assert.True((hero.GetPosition().X - from) * side > 4 && hero.Facing == side, $"runs {hero.GetPosition().X - from}");
            Wait(0.6f);
        }
        Assert.True(hero.IsAnimatorStateWithNameActive("Idle") && !hero.Invisible, hero.Animator.State().Name);
        Tap(0, South);
        Assert.True(hero.IsJumping);
        Until(() => hero.IsGrounded && !hero.IsJumping);
        Wait(0.2f);
        Tap(0, West);
        Until(() => hero.stateMachine.IsStateActive(StateNames.Attack), 0.3f);
        Until(hero.GetDamageReceiverActivated, 6);
    }
}
