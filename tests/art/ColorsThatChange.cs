using Brondelix.Content;
using static Brondelix.Content.SceneBuilding;

/// Scenery that changes colour when heroes come, and haze that thins.
public class ColorsThatChange : GameTest
{
    static Custom2DController Visitor(float x)
    {
        var visitor = EngineObject.Copy(Dummy.Make(), new Vector3(x, 0, 0), Quaternion.Identity);
        GameLoop.RunFrames(2);
        return visitor.Get<Custom2DController>();
    }

    static SpriteRenderer Leaves(out AnimateColorByTrigger veil)
    {
        Place("Managers").With<EventManager>().With<DelayableManager>().With<TavikTimerManager>();
        Place("Ground", 0, -1).OnLayer(Layers.Ground).With<BoxCollider>(c => c.size = new(400, 2));
        var leaves = Place("Leaves").With<SpriteRenderer>().Get<SpriteRenderer>();
        veil = Place("Thicket", 0, 4).OnLayer(Layers.LevelDesign).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(10, 10), true))
            .Add<AnimateColorByTrigger>(v => (v.spriteRenderers, v.alphaAnimationSpeed, v.always) = ([leaves], 2, true));
        return leaves;
    }

    [Fact]
    public void LeavesFadeWhileSomebodyStandsBehindThem()
    {
        var leaves = Leaves(out _);
        var visitor = Visitor(0);
        GameLoop.RunFor(1);
        Assert.Equal(0.1f, leaves.color.A, 0.001f);
        visitor.SetPosition(new(60, 0, 0));
        GameLoop.RunFor(1);
        Assert.Equal(1, leaves.color.A);
    }

    [Fact]
    public void ASkillLetsLeavesFadeWithNobodyBehindThem()
    {
        var leaves = Leaves(out var veil);
        veil.ForceTrigger = true;
        GameLoop.RunFor(0.3);
        Assert.InRange(leaves.color.A, 0.3f, 0.7f);
    }

    static void Thin(float to) => Place("Haze").Off().With<AnimateFogMaskDuringTime>(fog => (fog.duration, fog.fogAlphaGlobal) = (1, to)).Active = true;

    [Fact]
    public void TheLastChangeOfTheHazeCounts()
    {
        Place("Game").With<GlobalGameplayManager>();
        FogSettingGet.FogSettingParam = GameTuning.Fog();
        ShaderGlobals.Set("FogAlphaGlobal", 1f);
        Thin(0);
        GameLoop.RunFor(0.5);
        Assert.Equal(0.5f, ShaderGlobals.GetFloat("FogAlphaGlobal"), 0.03f);
        Thin(0.8f);
        GameLoop.RunFor(2);
        Assert.Equal(0.8f, ShaderGlobals.GetFloat("FogAlphaGlobal"));
    }

    [Fact]
    public void EachLevelBeginsWithAllOfItsHaze()
    {
        ShaderGlobals.Set("FogAlphaGlobal", 0f);
        ShaderGlobals.Set("FogMask", Vector4.One);
        Place("Look").With<Tavik.Visual.ArtSettingManager>();
        Assert.Equal((1, Vector4.Zero), (ShaderGlobals.GetFloat("FogAlphaGlobal"), ShaderGlobals.GetVector("FogMask")));
    }

    [Fact]
    public void HazeThatWasThinningIsWholeInTheNextLevel()
    {
        Place("Game").With<GlobalGameplayManager>();
        Place("Look").With<Tavik.Visual.ArtSettingManager>();
        Thin(0);
        GameLoop.RunFor(0.5);
        Assert.InRange(ShaderGlobals.GetFloat("FogAlphaGlobal"), 0.3f, 0.7f);
        Place("Next look").With<Tavik.Visual.ArtSettingManager>();
        GameLoop.RunFor(1);
        Assert.Equal(1, ShaderGlobals.GetFloat("FogAlphaGlobal"));
    }

    [Theory]
    [InlineData(0, 0, 5)]                           // at once
    [InlineData(1, 0.5f, 3)]
    [InlineData(1, 2, 5)]
    public void ASharedSkinChangesOnEverybodyWhoWearsIt(float seconds, float after, float value)
    {
        var skin = new Material("Sprite");
        skin.Set("_Dissolve", 1f);
        Place("Change").Off().With<Tavik.Visual.ChangeSharedMaterialValue>(c => (c.sharedMaterial, c.desiredValue, c.timeToGoToValue) = (skin, 5, seconds)).Active = true;
        GameLoop.RunFor(after);
        Assert.Equal(value, skin.GetFloat("_Dissolve"), 0.1f);
    }
}
