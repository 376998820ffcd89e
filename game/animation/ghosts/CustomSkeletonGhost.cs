/// Leaves fading after-images behind a fast character. Put it on the object that has the character's mesh.
public class CustomSkeletonGhost : Behaviour
{
    public const string GhostingShaderName = "Ghost";
    const float InitDelay = 1;                                    // seconds until the character's mesh is ready

    // Overridden in content/heroes/HeroMoves.cs.
    public bool ghostingEnabled = true;
    public float spawnRate = 0.05f;                               // seconds between two after-images
    public Gradient color = new();                                // from the start of the fade to its end
    public int maximumGhosts = 10;
    public float fadeDuration = 1;                                // seconds
    public Shader ghostShader;
    public string paramToFade = "_Fade", colorParamToFade = "_Color";
    public bool sortWithDistanceOnly;                             // if off, after-images are always drawn behind the character
    public float zOffset;

    CustomSkeletonGhostRenderer[] pool = [];
    int poolIndex;
    float nextSpawnTime;
    MeshRenderer meshRenderer;
    readonly Dictionary<Material, Material> materialTable = new();

    public override void OnWake() => TavikUtility.RunAfter(Initialize, InitDelay);

    void Initialize()
    {
        if (this == null || pool.Length > 0) return;
        if (ghostShader == null) ghostShader = Shader.Find(GhostingShaderName);
        meshRenderer = Get<MeshRenderer>();
        if (meshRenderer == null) return;
        pool = new CustomSkeletonGhostRenderer[maximumGhosts];
        for (int i = 0; i < pool.Length; i++) pool[i] = MakeGhost();
    }

    CustomSkeletonGhostRenderer MakeGhost()
    {
        var ghost = new SceneObject(Name + " Ghost") { Layer = Layer }.Add<CustomSkeletonGhostRenderer>();
        ghost.Object.Active = false;
        return ghost;
    }

    /// Called by clips.
    public void Ghosting(float value) => ghostingEnabled = value > 0;

    public override void OnFrame()
    {
        if (!ghostingEnabled || pool.Length == 0 || Clock.Now < nextSpawnTime || meshRenderer.SharedMesh == null || meshRenderer.SharedMaterial == null) return;
        if (pool[poolIndex] == null) pool[poolIndex] = MakeGhost();          // a new level destroys the after-images, but may keep the character
        PlaceGhost(pool[poolIndex]);
        poolIndex = (poolIndex + 1) % pool.Length;
        nextSpawnTime = Clock.Now + spawnRate;
    }

    void PlaceGhost(CustomSkeletonGhostRenderer ghost)
    {
        ghost.Initialize(meshRenderer.SharedMesh, GhostMaterial(meshRenderer.SharedMaterial), color, fadeDuration, meshRenderer.sortingLayer,
            meshRenderer.order - (sortWithDistanceOnly ? 0 : 1), paramToFade, colorParamToFade);
        var place = ghost.Transform;
        place.SetParent(Transform);
        (place.LocalPosition, place.LocalRotation, place.LocalScale) = (new(0, 0, zOffset), Quaternion.Identity, Vector3.One);
        place.SetParent(null);
    }

    Material GhostMaterial(Material own)
    {
        if (!materialTable.TryGetValue(own, out var copy)) materialTable[own] = copy = new(own) { Shader = ghostShader, Color = color.At(0) };
        if (meshRenderer.texture != null) copy.Texture = meshRenderer.texture;
        return copy;
    }

    public override void OnDestroyed()
    {
        foreach (var ghost in pool)
            if (ghost != null) ghost.Cleanup();
        foreach (var material in materialTable.Values) Destroy(material);
    }
}
