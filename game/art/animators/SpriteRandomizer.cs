namespace Tavik.Visual;

/// Shows a random one of its pictures each time it appears.
public class SpriteRandomizer : Behaviour
{
    public Sprite[] sprites = [];

    SpriteRenderer spriteRenderer;
    MeshBuilder meshBuilder;
    Dice randomizer;

    /// Dice with the same seed always choose the same pictures.
    public void InitRandomizer(Dice randomizer) => this.randomizer = randomizer;

    public override void OnWake() => (spriteRenderer, meshBuilder) = (Get<SpriteRenderer>(), Get<MeshBuilder>());

    public override void OnEnabled()
    {
        if (sprites.Length == 0) return;
        randomizer ??= new();
        var sprite = sprites[randomizer.Int(0, sprites.Length)];
        if (spriteRenderer != null) spriteRenderer.sprite = sprite;
        else if (meshBuilder == null) return;
        else if (meshBuilder.MeshBuildType == MeshBuilder_Type.proceduralGrid) (meshBuilder.proceduralGridParameters ??= new()).sprite = sprite;
        else if (meshBuilder.MeshBuildType == MeshBuilder_Type.sprite) (meshBuilder.spriteParameters ??= new()).sprite = sprite;
    }
}
