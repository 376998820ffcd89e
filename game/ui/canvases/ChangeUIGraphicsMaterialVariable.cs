/// Lets a clip animate a value in the material of an image or a text.
public class ChangeUIGraphicsMaterialVariable : Behaviour
{
    public enum PropertyType { Float = 0, Int = 1, Color = 2 }

    public Graphic graphicsTarget;
    public string shaderPropertyName = "";
    public PropertyType propertyType;
    public float floatValue;
    public int intValue;
    public Color colorValue;

    int shaderPropertyID;

    public override void OnWake() => shaderPropertyID = Shader.PropertyId(shaderPropertyName);

    public override void OnFrame()
    {
        if (graphicsTarget == null || !graphicsTarget.Material.Is(out var material)) return;
        if (propertyType == PropertyType.Color) material.Set(shaderPropertyID, colorValue);
        else material.Set(shaderPropertyID, propertyType == PropertyType.Int ? intValue : floatValue);
    }
}
