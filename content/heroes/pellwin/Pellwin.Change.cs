namespace Brondelix.Content.Puppets;

// One knock with the staff, and his cloak closes over him. What looks out of it has ears.
public partial class Pellwin
{
    public override void Empower(SceneObject hero, PlayerFight fight, PlayerState_PowerUp power) => HeroPowers.Change(hero, fight);

    protected override Motion[] Changes =>
    [
        new Motion("TransformIn", 0.5f).Quick(3).Call(0.04f, "Sound", Sounding.Turnings.Knock).Call(0.1f, "SpawnFX", MoonCat.MoonUp)
            .At(0, Stand)
            .At(0.3f, Stand with { Cloth = "bundle", Stretch = 0.1f })
            .At(0.5f, Stand with { Cloth = "bundle", Stretch = -0.14f }),
        new Motion("TransformOut", 0.5f).Quick(3).Call(0, "Sound", Sounding.Turnings.Cloak).Call(0, "SpawnFX", MoonCat.Home).At(0, Stand with { Y = -40, Stretch = -0.14f, Eyes = "eye-closed" }).At(0.5f, Stand),
    ];
}
