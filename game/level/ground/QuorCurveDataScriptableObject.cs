/*
 * Holds generator settings and copies them in either direction through one reflection loop. The
 * public fields declared here decide what is copied, and they are matched to the generator's by
 * name alone, so a field renamed on one side is skipped without an error. Objects such as
 * `horizontalPopulate` are shared, not cloned.
 */
using System.Reflection;
using Tavik.Visual;

/// Settings of a ground generator that can be copied to others. `QuorCurveToBoxCollider` explains them.
public class QuorCurveDataScriptableObject : Asset
{
    public bool enableCollider;                 // unused: generators have no such field
    public QuorCurveToBoxCollider.ColliderType colliderType = QuorCurveToBoxCollider.ColliderType.Polygon;
    public float thickness = 5;
    public bool invertBoxes;
    public string colliderLayer = nameof(Layers.Ground);
    public bool oneWayColliders;

    public bool enableFrieze;
    public Material friezeMaterial;
    public Curve profile;
    public int profileStep;
    public bool enableAutoSmooth;
    public Vector2 groundSize = new(4, 4);
    /// <summary>
    /// The generator's `UseUsualDepths` replaces a copied value with 0.9, and also sets the four
    /// centre and offset depths below.
    /// </summary>
    public float groundCenter = 0.5f;
    public float centerPositionFrieze, offsetFromCenterFrieze;
    public float backFriezeStrech = 1;
    public float strechFrieze = 0.02f;

    public bool enableFill;
    public Material fillMaterial;
    public Color fillColor;
    public float centerPositionFill, offsetFromCenterFill;
    public float uvScale = 0.005f;
    public float uvRatio = 1;

    public bool enablePopulate;
    public Color populateColor;
    public FriezePopulatePrefab horizontalPopulate, verticalPopulate, roofPopulate;

    public bool enablePrefab = true;
    public float yStrecht = 1;
    /// <summary>
    /// Limits for scaling a piece to its stretch. An end cap that fills 0.8 of it is scaled by 1.25
    /// and covers it; one that fills 0.5 would need 2 and can't.
    /// </summary>
    public float minStretch = 0.5f, maxStretch = 1.5f;
    /// <summary>
    /// With `noStretchCorner` on, corner pieces use 1 for both limits.
    /// </summary>
    public bool flipClimbingVerticalPrefabs = true, noStretchCorner = true;

    public void GetValuesFromQuorCurve(QuorCurveToBoxCollider generator) => CopyMembers(generator, this);
    public void SetValuesToQuorCurve(QuorCurveToBoxCollider generator) => CopyMembers(this, generator);

    // Copies all fields that both have.
    static void CopyMembers(EngineObject from, EngineObject to)
    {
        // DeclaredOnly keeps the fields inherited from `Asset` out of the copy.
        foreach (var field in typeof(QuorCurveDataScriptableObject).GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly))
            if (from.GetType().GetField(field.Name) is { } source && to.GetType().GetField(field.Name) is { } target) target.SetValue(to, source.GetValue(from));
    }
}
