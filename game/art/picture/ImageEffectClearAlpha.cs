namespace Tavik.Visual;

/// Makes its camera's picture opaque, for pictures that are shown on objects.
public class ImageEffectClearAlpha : Behaviour
{
    static Material m_Material;

    public static Material material
    {
        get
        {
            if (m_Material == null) m_Material = new("Solid") { Name = "Solid" };
            return m_Material;
        }
    }

    public override void OnPicture(Picture source, Picture target) => Picture.RunPass(source, target, material);
}
