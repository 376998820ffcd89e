/*
 * Lights up sprites by how close the heroes inside a circular trigger are. Contacts keep the set
 * of heroes up to date, and each visible update turns the strongest intensity among them into a
 * gradient colour. That colour goes straight to the sprites while `colorIdMat` is 0, and
 * otherwise, with a pulse, to a property of their materials.
 */
using Tavik.Visual;

/// Makes sprites shine brighter the nearer a hero comes.
/// Changes the colour `colorPropertieMat` of their material or, if that name is empty, the colour of the sprites.
public class AnimateColorByDistance : SettingSphere
{
    public float hdr = 1;                           // multiplies the brightness
    public Gradient gradient = new();               // from nobody near (0) to very close (1)
    public float alphaAnimationSpeed = 1;
    public SpriteRenderer[] spriteRenderers = [];
    public Curve pulsingAnim = Curve.Constant(1);
    public float pulseSpeed = 1;
    public bool isPellwinOnly;                      // other heroes don't light it up
    public string colorPropertieMat = "";           // name of the colour in the material

    readonly HashSet<Custom2DController> players = new();
    int colorIdMat;
    float currentFrameMaxIntensity, animTime;

    public override void StartVisible()
    {
        base.StartVisible();
        // The trigger must reach as far as `main + blend`, since only heroes inside it are
        // measured: 3 and 2 give a radius of 5.
        if (Get<CircleCollider>().Is(out var circle)) (circle.radius, circle.offset, circle.IsTrigger) = (main + blend, default, true);
        (mode, colorIdMat) = (eMode.LateUpdate, Shader.PropertyId(colorPropertieMat));
    }

    public override void OnTriggerEnter(Contact contact) => TriggerOccupants.Add(players, contact, isPellwinOnly);
    public override void OnTriggerExit(Contact contact) => TriggerOccupants.Remove(players, contact);

    public override void UpdateVisible()
    {
        // Takes the highest value, not the sum: heroes at 0.3 and 0.6 give 0.6, and an empty set
        // gives 0.
        currentFrameMaxIntensity = 0;
        foreach (var player in players)
        {
            var at = player.Transform.Position;
            currentFrameMaxIntensity = MathF.Max(currentFrameMaxIntensity, GetIntensityAt(at.X, at.Y));
        }
        animTime += Clock.Delta * pulseSpeed;
        var color = gradient.At(currentFrameMaxIntensity) * hdr;
        if (colorIdMat == 0) Paint(color);
        else PaintMaterials((color * (PulseIntensity * currentFrameMaxIntensity)).WithAlpha(1));
    }

    /// <summary>
    /// Curve values below 0 count as 0.
    /// </summary>
    float PulseIntensity => MathF.Max(0, pulsingAnim.At(animTime));

    void Paint(Color color)
    {
        foreach (var sprite in spriteRenderers)
            if (sprite != null) sprite.color = color;
    }

    void PaintMaterials(Color color)
    {
        foreach (var sprite in spriteRenderers)
            if (sprite != null && sprite.Material is { } paint) paint.Set(colorIdMat, color);
            else TavikDebug.LogArtSettings($"{Name} has a sprite without a material to light up", this);
    }

    public override void OnDisabled()
    {
        base.OnDisabled();
        players.Clear();
        // `colorIdMat` is still 0 before `StartVisible` has run, so disabling the object earlier
        // leaves the materials untouched.
        foreach (var sprite in spriteRenderers)
            if (colorIdMat != 0 && sprite != null && sprite.Material is { } paint) paint.Set(colorIdMat, gradient.At(0) * (PulseIntensity * hdr));
    }
}
