using Brondelix.Content;

/// Heroes come from a pool and are used again. Nothing that happened to a hero before may change him in his next life.
public class HeroReuse : HeroTest
{
    static PlayerPropertiesPreset.PlayerModifiers Preset(params (string name, object value)[] values)
    {
        var preset = new PlayerPropertiesPreset.PlayerModifiers();
        var target = preset.PlayerControllerCustomModifier;
        target.propertyNames = [.. values.Select(each => each.name)];
        target.propertyVarValues = [.. values.Select(each => Value(each.value))];
        return preset;
    }

    static TavikVar Value(object value)
    {
        var made = new TavikVar();
        made.SetValue(value);
        return made;
    }

    /// Even when several presets follow each other, each member gets its own old value back at the end.
    [Fact]
    public void PresetsEndWithTheHerosLife()
    {
        var before = (hero.maxRunSpeedX, hero.customGravity, hero.teamIconOffset);
        hero.ProcessPreset(Preset(("maxRunSpeedX", 50f), ("nobody", 1f)), true);
        hero.ProcessPreset(Preset(("maxRunSpeedX", 50f)), true);
        hero.ProcessPreset(Preset(("customGravity", 1f), ("teamIconOffset", new Vector3(1, 2, 3))), true);
        Assert.Equal((50, 1), (hero.maxRunSpeedX, hero.customGravity));
        hero.ResetPreset();
        Assert.Equal(before, (hero.maxRunSpeedX, hero.customGravity, hero.teamIconOffset));
    }

    [Fact]
    public void AWrongValueIsReportedAndTheRestOfThePresetApplies()
    {
        var preset = Preset(("maxRunSpeedX", "fast"), ("customGravity", 2));
        preset.Name = "Sprint";
        hero.ProcessPreset(preset, true);
        Assert.Equal(2, hero.customGravity);
        hero.ResetPreset();
        Assert.Matches("maxRunSpeedX.*Sprint", Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void HeCanCountAsAnotherHeroUntilHisNextLife()
    {
        int own = hero.UniquePlayerPrefabID;
        hero.UniquePlayerPrefabID = own + 1;
        Assert.Equal(own + 1, hero.UniquePlayerPrefabID);
        hero.ResetAll();
        Assert.Equal(own, hero.UniquePlayerPrefabID);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ClipListenersAreForgottenInHisNextLife(bool comesBack)
    {
        bool rang = false;
        hero.customAnimator = hero.graphics.Add<MeshRenderer>().Object.Add<CustomAnimator>();
        hero.customAnimator.forceUpdateEvenNotVisible = true;
        hero.customAnimator.skeletonDataAssetName = "Rasko";
        hero.customAnimator.OnAnimChange += () => rang = true;
        if (comesBack)
        {
            PrefabPool.Release(hero.Object);
            PrefabPool.Instantiate(hero.Get<PrefabPool.PooledObject>().model);
            hero.customAnimator.forceUpdateEvenNotVisible = true;
        }
        Wait(0.2f);
        Assert.Equal(!comesBack, rang);
    }

    [Fact]
    public void HisCloudAndHealingZoneDisappearWithHim()
    {
        var cloud = new SceneObject("Cloud");
        var hummer = Make("Rasko", set: c => HeroPowers.AddHumming(c.Object, c.Get<PlayerStateMachine>().powerUp));
        var zone = hummer.Get<PlayerStateMachine>().powerUp.healZone.Object;
        zone.Active = true;
        hummer.Get<PlayerStateMachine>().flyMode.objectFollowingPlayerInstance = cloud;
        Assert.Equal(cloud, hummer.GetFlyModeObject());
        PrefabPool.Release(hummer.Object);
        Wait(0.1f);
        Assert.True(cloud == null);
        Assert.False(zone.Active);
    }

    [Fact]
    public void ChangesByEnemiesAndAttacksAreForgotten()
    {
        hero.GenerateFightZones = hero.Fight2D.canBeGrabbed = false;
        hero.physicCol.Object.Layer = Layers.Enemy;
        hero.HollywoodMode = true;
        hero.NoStickOnWall = 5;
        ((PlayerStateMachine)hero.stateMachine).walkRun.jumpNextFixedUpdate = true;
        PrefabPool.Release(hero.Object);
        var next = hero.Object;
        Assert.False(next.Active);
        next.Active = true;
        hero.OnInstantiate();
        Assert.Equal((true, true, Layers.Player, false, 0), (hero.GenerateFightZones, hero.Fight2D.canBeGrabbed, hero.physicCol.Object.Layer, hero.HollywoodMode, hero.NoStickOnWall));
        Wait(0.1f);
        Assert.False(hero.IsJumping);
    }
}
