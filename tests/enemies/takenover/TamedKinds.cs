using Brondelix.Content;

/// Porters, flyers and other beasts that can be ridden, and what happens to a rider's tools, markers and friends.
public class TamedKinds : TakeOverTest
{
    const PadElement Heavy = PadElement.North;

    [Fact]
    public void APorterThrowsFartherTheLongerHeWindsUpAndHurtsOnlyFoes()
    {
        var porter = Mount(0, Beaten(-60, Kind("porter")));
        if (porter.GetSpriteDirection() < 0) porter.FlipCharacter(true);
        float Throw(float wound)
        {
            pads[0].Press(Heavy);
            Wait(wound);
            pads[0].Release(Heavy);
            float farthest = 0;
            Until(() => Scenes.FindAll<Projectile>().Any(), 2);
            for (int i = 0; i < 150; i++)
            {
                foreach (var apple in Scenes.FindAll<Projectile>()) farthest = MathF.Max(farthest, apple.Transform.Position.X - porter.GetPosition().X);
                GameLoop.RunFrame(1 / 60.0);
            }
            return farthest;
        }
        float near = Throw(0.05f), far = Throw(1.4f);
        Assert.True(far > 2 * near, $"{near} and {far}");
        Assert.All(Living, hero => Assert.Equal(1, hero.HealthManager.CurrentLifeRatio));
    }

    [Theory, InlineData(-6), InlineData(6)]
    public void AWildPorterStrikesHeroesOnBothSides(float side)
    {
        var porter = Spawn(-60, Kind("porter"));
        int struck = 0;
        for (float time = 0; time < 20; time += 0.1f)
        {
            if (time % 2 < 0.1f) Put(0, porter.GetPosition().X + side);
            HeroOf(0).HealthManager.SetLifeRatioTo(1);
            Wait(0.1f);
            if (HeroOf(0).HealthManager.CurrentLifeRatio < 1) struck++;
        }
        Assert.InRange(struck, 2, 12);
    }

    [Theory, InlineData(PadElement.LeftStickButton), InlineData(PadElement.LeftTrigger)]
    public void AHoundShootsThroughFoesLikeASpear(PadElement button)
    {
        var hound = Mount(0, Beaten(-60));
        if (hound.GetSpriteDirection() < 0) hound.FlipCharacter(true);
        var foes = new[] { Spawn(-48, Kind("porter")), Spawn(-46, Kind("porter")) };
        Wait(0.3f);
        var life = Array.ConvertAll(foes, foe => foe.HealthManager.CurrentLifeRatio);
        float from = hound.GetPosition().X;
        Tap(0, button);
        Until(() => hound.IsIn(StateNames.Attack), 0.2f);
        Until(() => hound.IsIn(StateNames.NormalMovement), 2);
        Assert.InRange(hound.GetPosition().X - from, 10, 24);
        Assert.All(foes.Zip(life), each => Assert.True(each.First.HealthManager.CurrentLifeRatio < each.Second));
    }

    /// The hound needs the tool's button for itself.
    [Fact]
    public void AToolIsPutAwayWhileItsHolderRides()
    {
        var tool = EngineObject.Copy(Props.Fan(), new Vector3(-70, Floor, 0), Quaternion.Identity).Get<Holdable>();
        Wait(0.1f);
        tool.OnInputDone(HeroOf(0));
        Wait(1.2f);
        Mount(0, Beaten(-60));
        Tap(0, PadElement.LeftTrigger);
        Assert.False(tool.toHide.Active || tool.isUsing);
        Wait(2);
        PressGrab(0);
        Until(() => tool.toHide.Active, 2);
        Tap(0, PadElement.LeftTrigger);
        Assert.True(tool.isUsing);
    }

    [Fact]
    public void GettingOffDuringABlowWaitsForItsEnd()
    {
        var hound = Mount(0, Beaten(-60));
        Wait(0.6f);
        Tap(0, PadElement.West);
        Until(() => hound.IsIn(StateNames.Attack), 0.2f);
        PressGrab(0);
        Assert.True(hound.IsIn(StateNames.Attack));
        Until(() => hound.IsIn(StateNames.WaitForControl), 2);
        Until(() => HeroOf(0) != null && HeroOf(0).EnableInputs, 1);
    }

    [Fact]
    public void OfTwoBeastsInReachOnlyOneShowsItsButton()
    {
        var bodies = new[] { Beaten(8), Beaten(12) };
        Put(0, 10);
        Wait(0.5f);
        var offered = Assert.Single(bodies, body => InputVisual.IsGlyphActive(body.Transform.Find("Prompt").Object));
        Mount(0, offered);
        Assert.False(offered.Object.Active);
    }

    [Fact]
    public void AFlyerCarriesItsHeroForAsLongAsHeLikes()
    {
        var flyer = Mount(0, Beaten(-20, Kind("wingedbeetle")));
        PressGrab(0);                                           // a press right after getting on must not make the hero get off
        Assert.Same(flyer, BeastOf(0));
        Assert.True(flyer.IsIn(StateNames.NormalMovement));
        pads[0].Set(PadElement.LeftStickY, 1);
        Wait(1);
        pads[0].Set(PadElement.LeftStickY, 0);
        Assert.True(flyer.GetPosition().Y > Floor + 10);
        Wait(25);
        Assert.True(flyer.IsIn(StateNames.NormalMovement));
        PressGrab(0);
        Until(() => HeroOf(0) != null && HeroOf(0).EnableInputs && !HeroOf(0).Hidden, 1);
    }

    [Theory, InlineData("hound"), InlineData("wingedbeetle")]
    public void DevelopersCanFlyThroughALevelOnABeast(string kind)
    {
        var beast = Mount(0, Beaten(-20, Kind(kind)));
        void Press(params PadElement[] buttons)
        {
            foreach (var each in buttons) pads[0].Press(each);
            Wait(0.1f);
            foreach (var each in buttons) pads[0].Release(each);
            Wait(0.1f);
        }
        Press(PadElement.RightStickButton, PadElement.Back);
        Assert.True(beast.IsIn(StateNames.GodMode));
        beast.HealthManager.SetLifeTo(1);
        Press(PadElement.North, PadElement.West);               // gives the beast all its life back
        Assert.Equal(1, beast.HealthManager.CurrentLifeRatio);
        pads[0].Set(PadElement.LeftStickY, 1);
        Wait(1);
        pads[0].Set(PadElement.LeftStickY, 0);
        Assert.True(beast.GetPosition().Y > Floor + 15);
        Press(PadElement.RightStickButton, PadElement.Back);
        Until(() => beast.IsIn(StateNames.NormalMovement), 1);
        Assert.Same(beast, BeastOf(0));
    }

    [Fact]
    public void OnlyTheFirstPlayersBeastChangesTheTouchButtons()
    {
        Join(1);
        Mount(1, Beaten(10));
        Assert.Equal(ControllableType.None, MobileSpecialInputHandler.currentControllableType);
        Mount(0, Beaten(-40));
        Wait(0.6f);
        PressGrab(1);
        Until(() => HeroOf(1) != null && HeroOf(1).EnableInputs, 2);
        Assert.Equal(ControllableType.Wolf, MobileSpecialInputHandler.currentControllableType);
    }

    [Fact]
    public void ARiderFallsWhenHisStunnedFlyerIsBeaten()
    {
        var flyer = Mount(0, Beaten(-20, Kind("wingedbeetle")));
        flyer.stateMachine.TransitionTo(StateNames.Stun, new Stunner.StunParameters { physicFreezeDuration = 1, animFreezeDuration = 1 });
        Wait(0.1f);
        Assert.Same(flyer, BeastOf(0));
        flyer.Death();
        Until(() => LifeOf(Rasko) == 0, 2);
    }

    [Fact]
    public void AMarkerOnABeatenFoeMovesToItsTwin()
    {
        var body = Beaten(10);
        var marker = new SceneObject("Marker").Off().Add<ControlledObject>();
        (marker.transformScaler, marker.baseTransformation) = (marker.Object.Add<TransformScaler>(), new() { transitionInTime = 0, desiredScale = new(2) });
        marker.Object.Active = true;
        marker.AttachToController(body);
        Assert.Same(body, marker.attachedTo);
        var beast = Mount(0, body);
        Wait(0.1f);
        Assert.Same(beast, marker.attachedTo);
        Assert.Equal(2, marker.Transform.LocalScale.X);
    }

    [Fact]
    public void ALightFliesToItsTargetAndGoesOut()
    {
        var goal = new SceneObject("Goal");
        goal.Transform.Position = new(20, Floor + 10, 0);
        var light = PrefabPool.Instantiate(TakeOverEffects.All[0].Effect, new(-10, Floor + 4, 0), Quaternion.Identity).Get<GoToTargetObject>();
        light.target = goal.Transform;
        Until(() => !light.Object.Active, 5);
        Assert.Equal(20, light.Transform.Position.X, 1f);
    }

    [Fact]
    public void ALevelCanKeepWildBeastsAwayFromARidersFriends()
    {
        Join(1);
        SpecialRules.singleton.EnableNewRule(SpecialRules.RuleType.EnemiesPasivity, RuleValues.Of(EnemiesPassivityRule.PasivityCondition.AtLeastOneControlled, true));
        var beast = Mount(0, Beaten(10));
        Put(1, -30);
        var beetle = Spawn(-22, Kind("beetle"));
        Wait(4);
        Assert.Equal(1, HeroOf(1).HealthManager.CurrentLifeRatio);
        PressGrab(0);
        Until(() => HeroOf(1).HealthManager.CurrentLifeRatio < 1, 10);
    }

    [Fact]
    public void ABeastIsFreeAgainIfItsPlayerLeaves()
    {
        Join(1);
        var body = Beaten(10);
        Put(0, 13);
        Put(1, 7);
        Wait(0.3f);
        pads[0].Press(PadElement.East);
        Wait(0.1f);
        PlayerNetSpawner.DesactivateHardware(0, true, false);
        Until(() => body.CanBeCurrentlyControlledByPlayer, 1);
        Assert.NotNull(Mount(1, body));
    }

    [Fact]
    public void ALentBeastCarriesAHeroForItsTimeAndThenAnybody()
    {
        var (hero, template) = (HeroOf(0), Kind("houndridden").Prefab);
        hero.ReceiveBonusControlled(template, 3);
        Wait(1);
        var beast = BeastOf(0);
        Assert.True(beast != null && beast.IsIn(StateNames.NormalMovement) && hero.Invisible);
        Until(() => HeroOf(0) == hero && hero.EnableInputs && !hero.Hidden, 4);
        Until(() => !beast.Object.Active, 1);
        Wait(1);
        Assert.Same(beast, Mount(0, Beaten(10)));               // the same beast comes out of the pool
        Wait(1);
        PressGrab(0);
        Until(() => beast.IsIn(StateNames.WaitForControl) && hero.EnableInputs, 2);
        Wait(1);
        Assert.Same(beast, Mount(0, beast));
    }
}
