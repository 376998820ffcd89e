namespace Brondelix.Content.Puppets;

// Pellwin turns into a cat. One knock with the staff, his cloak closes over him, and a pair of cat's ears looks out.
public partial class Pellwin
{
    public override void Empower(SceneObject hero, PlayerFight fight, PlayerState_PowerUp power) => HeroPowers.SetUpTransformingPower(hero);

    protected override Motion[] Changes =>
    [
        new Motion("TransformIn", 0.5f).WithSnappiness(3).Call(0.04f, "Sound", Sounding.Transformations.Knock).Call(0.1f, "SpawnFX", MoonCat.MoonUp)
            .At(0, ToolLifted with { Y = -4, Lean = -4, Tool = -8, Grip = -50, FarArm = (80, 60) })
            .At(0.07f, Stand with { Y = -16, Lean = 6, Nod = 12, Eyes = "eye-closed" })
            .At(0.2f, Stand with { Lean = -6, Nod = -16, LookUp = 0.8f, Eyes = "eye-happy" })
            .At(0.27f, Stand with { Cloth = "bundle", Stretch = 0.12f })
            .At(0.38f, Stand with { Cloth = "bundle", Stretch = -0.08f, Lean = 5 })
            .At(0.5f, Stand with { Cloth = "bundle", Stretch = 0.1f, Lean = 14 }),

        // one habit of the cat stays: he licks his hand, and checks whether anybody saw it
        new Motion("TransformOut", 0.7f).WithSnappiness(3).Call(0, "Sound", Sounding.Transformations.CloakComesHome)
            .At(0, ToolLifted with { Y = -60, Lean = 20, Stretch = -0.16f, Nod = 24, Eyes = "eye-closed" })
            .At(0.12f, ToolLifted with { Y = 8, Lean = -6, Stretch = 0.08f, Nod = -10, NearArm = (-60, 20), Billow = 1 })
            .At(0.24f, Stand with { Nod = 12, NearArm = (56, 118), Eyes = "eye-closed", Mouth = "mouth-2" })
            .At(0.4f, Stand with { Nod = 2, NearArm = (62, 108), Eyes = "eye-closed", Mouth = "mouth-2" })
            .At(0.52f, Stand with { Look = -1, NearArm = (30, 100) })
            .At(0.7f, Stand),
    ];
}
