using Brondelix.Content;

/// The looks that characters take on in a fight, and the effects of their blows.
public class FightLooks : GameTest
{
    readonly PixelShaderPresets look;

    public FightLooks()
    {
        GlobalParam.ShaderPresetList = CharacterLooks.Presets;
        look = SceneBuilding.Place("Figure").With<MeshRenderer>(m => m.SharedMaterial = new("Character") { Color = Color.White }).With<PixelShaderPresets>().Get<PixelShaderPresets>();
    }

    Material Shown => look.Get<MeshRenderer>().Material;
    float Flash => Shown.GetColor("_Flash").A;

    [Fact]
    public void ALookSetBeforeTheFirstFrameCountsAndTheHighestPriorityShows()
    {
        look.ApplyChange(PixelShaderPresets.Dash, priority: 2);
        look.ApplyChange(PixelShaderPresets.Hit, priority: 1);
        GameLoop.RunFrames(1);
        Assert.Equal(0.3f, Flash, 0.001f);
        look.ResetToDefault();
        Assert.Equal(0, Flash);
    }

    [Fact]
    public void OneLookOutlastsManyFlashesOfAnother()
    {
        look.ApplyChange(PixelShaderPresets.Invisible);
        for (int i = 0; i < 5; i++)
        {
            look.ApplyChange(PixelShaderPresets.Hit);
            look.RemoveChanges(PixelShaderPresets.Hit);
        }
        GameLoop.RunFrames(1);
        Assert.Equal(0.35f, Shown.Color.A, 0.001f);
    }

    [Fact]
    public void ALookUnderAnotherNameFadesAndIsGone()
    {
        look.overridePresets = [new() { normalPreset = PixelShaderPresets.Hit, overridePreset = CharacterLooks.HeroHit }];
        look.ApplyChange(PixelShaderPresets.SpecialPreset.Hit);
        look.BlendPresetValueDuringTime(PixelShaderPresets.Hit, 1, 1, 0, removeWhenZero: true);
        GameLoop.RunFor(0.5);
        Assert.Equal(0.35f, Flash, 0.03f);
        GameLoop.RunFor(0.6);
        Assert.Equal((false, 0), (look.IsApplied(CharacterLooks.HeroHit), Flash));
    }

    [Theory]
    [InlineData(0.5f, 3)]
    [InlineData(1.5f, 5)]
    public void AHarderHitThrowsMoreParticles(float ratio, int number)
    {
        var system = SceneBuilding.Place("Spark").With<ParticleSystem>().Get<ParticleSystem>();
        system.Object.With<ChangeParticleSystem>(c => c.particleSysAndParam = [new() { particleSystem = system, minBurst = 2, maxBurst = 5 }]).Get<ChangeParticleSystem>().ChangeValues(ratio);
        GameLoop.RunFor(0.5);
        Assert.Equal(number, system.Count);
    }

    [Fact]
    public void GroupsOfParticlesStartInTurnEvenAfterAStop()
    {
        ParticleSystem[] group = [.. "ab".Select(name => SceneBuilding.Place($"{name}").With<ParticleSystem>(p => (p.autoplay, p.rate) = (false, 100)).Get<ParticleSystem>())];
        var events = SceneBuilding.Place("Events").With<ParticuleSystemEvents>(e => e.particuleEmitters = [group[0], null, group[1]]).Get<ParticuleSystemEvents>();
        events.StopParticleEmitter();
        events.StartParticuleEmitters();
        GameLoop.RunFor(0.06);
        Assert.Equal([true, false], group.Select(system => system.Count > 0));
        GameLoop.RunFor(0.07);
        Assert.True(group[1].Count > 0);
    }

    [Fact]
    public void ASweepTurnsItsArmShowsItsStripAndEnds()
    {
        var sweep = SceneBuilding.Place("Sweep").With<MeshRenderer>(m => m.SharedMaterial = new("Sprite"))
            .With<PlayerAttackFx>(s => (s.renderers, s.colliderArm, s.frames, s.duration, s.endUv) = ([s.Get<MeshRenderer>()], s.Transform, 4, 1, 1)).Get<PlayerAttackFx>();
        sweep.Initialize(PlayerAttackFx.eModel.up360);
        GameLoop.RunFor(0.6);
        Assert.Equal(0.5f, sweep.renderers[0].Material.GetFloat("_uvOffsetY"));
        Assert.Equal(36, sweep.colliderArm.LocalAngle, 7f);
        GameLoop.RunFor(0.5);
        Assert.True(sweep == null);
    }
}
