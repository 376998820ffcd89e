namespace Brondelix.Content.Puppets;

// He breathes in until his apron can't hold him any more. What comes of it is a form of his own.
public partial class Borrak
{
    public override void Empower(SceneObject hero, PlayerFight fight, PlayerState_PowerUp power) => HeroPowers.Change(hero, fight);

    static Pose Hatted => Stand with { Cloth = "shell" };       // a piece of it is left

    protected override Motion[] Changes =>
    [
        new Motion("TransformIn", 0.55f).Quick(3).Call(0, "Sound", Sounding.Turnings.Breath).Call(0.18f, "SpawnFX", GiantPumpkin.LightOut)
            .At(0, Stand)
            .At(0.18f, Stand with { Lean = -8, Nod = -16, Near = (-50, 30), Far = (60, 20), Billow = 1, Eyes = "eye-closed", Mouth = "mouth-5" })
            .At(0.3f, Stand with { Y = -30, Lean = 4, Nod = 10, Billow = 1.6f, Eyes = "eye-open", Mouth = "mouth-4" })
            .At(0.34f, Stand with { Cloth = "bud", Stretch = -0.2f })
            .At(0.44f, Stand with { Cloth = "bud", Stretch = 0.16f })
            .At(0.55f, Stand with { Cloth = "bud", Stretch = -0.14f }),

        new Motion("TransformOut", 0.8f).Quick(3).Call(0, "Sound", Sounding.Turnings.Shell).Call(0, "SpawnFX", GiantPumpkin.Cracked)
            .At(0, Hatted with { Y = -40, Stretch = -0.2f, Nod = 20, Eyes = "eye-closed", Mouth = "mouth-4" })
            .At(0.1f, Hatted with { Y = 10, Stretch = 0.12f, Nod = -14, Near = (-120, 0), Far = (120, 0), Eyes = "eye-open", Mouth = "mouth-5" })
            .At(0.3f, Hatted with { Y = -20, Lean = 10, Stretch = -0.06f, Nod = 6, Near = (20, 80), Eyes = "eye-closed", Mouth = "mouth-4" })
            .At(0.36f, Hatted with { Lean = -4, Nod = -10, Near = (24, 84), Eyes = "eye-happy", Mouth = "mouth-5" })
            .At(0.6f, Hatted with { Nod = 4, Look = -1, Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(0.8f, Stand),
    ];
}
