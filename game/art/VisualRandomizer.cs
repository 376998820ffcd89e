using Tavik.Visual;

/// Makes each copy of a decoration a little different: its angle, size and picture, whether it is mirrored, and whether it shows at all.
public class VisualRandomizer : Behaviour
{
    public float visibilityProbability = 1;
    public float angleRand;                     // degrees: 10 turns it by up to 5 to either side
    public float scaleRand;                     // share of the size: 0.2 makes it up to 10 % larger or smaller
    public bool isHomothetic = true;            // same scale in all directions
    public bool isFlipX;
    public Sprite[] sprites = [];               // shows a random one of them

    [NotStored] public Dice randomizer;

    Renderer myRenderer;
    SpriteRenderer spriteRenderer;
    MeshBuilder meshBuilder;
    Vector3 scaleOrigin;
    bool isInit;

    public void Init()
    {
        randomizer ??= new();
        (myRenderer, spriteRenderer, meshBuilder) = (Get<Renderer>(), Get<SpriteRenderer>(), Get<MeshBuilder>());
        (scaleOrigin, isInit) = (Transform.LocalScale, true);
    }

    /// Dice with the same seed always make the same decoration.
    public void InitRandomizer(Dice randomizer)
    {
        this.randomizer = randomizer;
        Randomize();
    }

    public void Randomize()
    {
        if (!isInit) Init();
        bool isShown = visibilityProbability > randomizer.Double();
        if (myRenderer != null) myRenderer.Enabled = isShown;
        else if (!isShown) Object.Active = false;
        if (!isShown) return;
        if (angleRand != 0) Transform.Rotate(angleRand * RandomOffset());
        if (scaleRand != 0) Transform.LocalScale = scaleOrigin * (isHomothetic ? new Vector3(RandomFactor()) : new Vector3(RandomFactor(), RandomFactor(), RandomFactor()));
        if (spriteRenderer != null)
        {
            if (isFlipX) spriteRenderer.flipX = RandomFlip();
            if (sprites.Length > 0) spriteRenderer.sprite = RandomSprite();
        }
        else if (meshBuilder != null) ChangeMesh();
    }

    // The change shows when the mesh is next built.
    void ChangeMesh()
    {
        switch (meshBuilder.MeshBuildType)
        {
            case MeshBuilder_Type.sprite:
                var shape = meshBuilder.spriteParameters ??= new();
                if (isFlipX) shape.flipX = RandomFlip();
                if (sprites.Length > 0) shape.sprite = RandomSprite();
                break;
            case MeshBuilder_Type.proceduralGrid:
                var grid = meshBuilder.proceduralGridParameters ??= new();
                if (isFlipX) grid.flipX = RandomFlip();
                if (sprites.Length > 0) grid.sprite = RandomSprite();
                break;
            case MeshBuilder_Type.fromMeshParameter when sprites.Length > 0 && Get<ApplyUV>().Is(out var picture):
                picture.sprite = RandomSprite();
                break;
        }
    }

    bool RandomFlip() => randomizer.Double() > 0.5;
    Sprite RandomSprite() => sprites[randomizer.Int(0, sprites.Length)];

    float RandomOffset() => (float)randomizer.Double() - 0.5f;
    float RandomFactor() => scaleRand * RandomOffset() + 1;
}
