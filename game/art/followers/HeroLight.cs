/// Makes a hero stand out from the background: by a light behind him at dusk, and by brightening him in a `DarkStretch`.
/// The light shows and fades with the hero.
public class HeroLight : Behaviour, INeedController
{
    /// The strength of the light, and a factor for the hero's colours.
    public struct LightLevels
    {
        public float light, brightness;
    }

    [Needed] public SpriteRenderer light;
    public LightLevels atDusk, inTheDark;

    Custom2DController character;
    MeshRenderer heroRenderer;
    DarkStretch[] stretches = [];

    public void SetNeededControlled(CustomBehavior c)
    {
        character = c as Custom2DController;
        heroRenderer = c.graphics != null ? c.graphics.Get<MeshRenderer>() : null;
        stretches = [.. Scenes.FindAll<DarkStretch>()];
    }

    public override void OnLateFrame()
    {
        if (character == null || heroRenderer == null) return;
        Transform.Position = character.Transform.PointToWorld(character.VisualCenterOffset.WithZ(0)) with { Z = Transform.Position.Z };
        float dark = Darkness(), brightness = Blend(atDusk.brightness, inTheDark.brightness, dark);
        heroRenderer.color = new(brightness, brightness, brightness, heroRenderer.color.A);
        light.color.A = Blend(atDusk.light, inTheDark.light, dark) * heroRenderer.Opacity;
        light.Enabled = light.color.A > 0 && heroRenderer.IsInView;
    }

    float Darkness()
    {
        float darkness = 0;
        foreach (var stretch in stretches) darkness = MathF.Max(darkness, stretch.DarknessAt(Transform.Position.X));
        return darkness;
    }
}
