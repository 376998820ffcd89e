/// The light or the shade behind a hero. It is there while he is seen, and fades with him.
public class HeroLight : Behaviour, INeedController
{
    public float strength = 0.5f;

    Custom2DController character;
    MeshRenderer figure;
    SpriteRenderer light;

    public void SetNeededControlled(CustomBehavior c)
    {
        (character, light) = (c as Custom2DController, Get<SpriteRenderer>());
        figure = c.graphics != null ? c.graphics.Get<MeshRenderer>() : null;
    }

    public override void OnLateFrame()
    {
        if (character == null || figure == null) return;
        light.Enabled = figure.IsInView;
        light.color.A = strength * figure.Opacity;
        Transform.Position = character.Transform.PointToWorld(character.VisualCenterOffset.At(0)) with { Z = Transform.Position.Z };
    }
}
