/// Makes each copy of a decoration a little different: whether it shows, how it is turned, scaled and mirrored, and its picture.
public class VisualRandomizer : Behaviour
{
    public float visibilityProbability = 1;
    public float angleRand;                     // degrees, half of them to each side
    public float scaleRand;                     // half of it more or less
    public bool isHomothetic = true;            // as much in all directions
    public bool isFlipX;
    public Sprite[] sprites = [];               // one of them

    [Runtime] public Dice randomizer;

    Renderer myRenderer;
    SpriteRenderer spriteRenderer;
    Vector3 scaleOrigin;
    bool isInit;

    public void Init()
    {
        randomizer ??= new();
        (myRenderer, spriteRenderer) = (Get<Renderer>(), Get<SpriteRenderer>());
        (scaleOrigin, isInit) = (Transform.LocalScale, true);
    }

    /// The same draws always make the same decoration.
    public void InitRandomizer(Dice randomizer)
    {
        this.randomizer = randomizer;
        Randomize();
    }

    public void Randomize()
    {
        if (!isInit) Init();
        bool isShown = visibilityProbability > randomizer.Share();
        if (myRenderer != null) myRenderer.Enabled = isShown;
        else if (!isShown) Object.Active = false;
        if (!isShown) return;
        if (angleRand != 0) Transform.Turn(angleRand * Offset());
        if (scaleRand != 0) Transform.LocalScale = scaleOrigin * (isHomothetic ? new Vector3(Factor()) : new Vector3(Factor(), Factor(), Factor()));
        if (spriteRenderer == null) return;     // later: the older mesh builder's sprites
        if (isFlipX) spriteRenderer.flipX = randomizer.Share() > 0.5;
        if (sprites.Length > 0) spriteRenderer.sprite = sprites[randomizer.Whole(0, sprites.Length)];
    }

    float Offset() => (float)randomizer.Share() - 0.5f;
    float Factor() => scaleRand * Offset() + 1;
}
