namespace Brondelix.Engine;

/// Shows a live skeleton in the world, with the materials of the mesh renderer on the same object.
public class SkeletonRenderer : Behaviour, IPosed
{
    public Skeleton? skeleton;
    public string skin = "";

    /// The state from which the meshes were last written. While it is the same, they needn't be written again.
    record struct DrawnState(SkeletonPose? Pose, int Version, bool HasSkeletonGap, bool IsSeen);

    SkeletonPose? pose;
    readonly Dictionary<string, Material> slotMaterials = new();
    readonly Dictionary<Material, Material> replacements = new();
    readonly List<MeshRenderer> parts = new();         // renderers besides the one on this object
    readonly List<Mesh> meshes = new();
    DrawnState drawn;

    public SkeletonPose? Pose
    {
        get
        {
            if (skeleton == null) pose = null;
            else if (pose?.Skeleton != skeleton) pose = new(skeleton) { Skin = skin };
            return pose;
        }
    }

    /// Raised for each event of the skeleton's clips, with its number and text.
    public event Action<ClipEvent>? EventRaised;

    void IPosed.RaiseEvent(ClipEvent happening) => EventRaised?.Invoke(happening);

    /// Gives one slot its own material; null removes it.
    public void SetSlotMaterial(string slot, Material? material)
    {
        if (material == null) slotMaterials.Remove(slot);
        else slotMaterials[slot] = material;
        drawn = default;
    }

    /// The slot's own material, or null.
    public Material? SlotMaterial(string slot) => slotMaterials.GetValueOrDefault(slot);

    /// Draws with another material wherever the original would be used; null restores the original.
    public void ReplaceMaterial(Material original, Material? by)
    {
        if (by == null) replacements.Remove(original);
        else replacements[original] = by;
        drawn = default;
    }

    /// The material that is drawn in place of this one, or null.
    public Material? ReplacementOf(Material original) => replacements.GetValueOrDefault(original);

    internal override void JoinPlay() => AnimationSystem.Skeletons.Add(this);

    internal override void LeavePlay() => AnimationSystem.Skeletons.Remove(this);

    internal override void OnRemoved()
    {
        foreach (var mesh in meshes) DestroyNow(mesh);
    }

    /// Updates the meshes to the current pose. This also happens by itself before drawing.
    public void Refresh()
    {
        if (Pose is not { } shown) return;
        var main = Object.GetOrAdd<MeshRenderer>();
        var gaps = Get<SkeletonGap>() is { } gap && gap.IsOnAndActive ? gap.slotsInFront : null;
        var now = new DrawnState(shown, shown.Version, gaps is not null, main.Enabled);
        if (now == drawn) return;
        drawn = now;

        var slots = shown.DrawOrder;
        int part = 0, order = main.order;
        for (int from = 0, to = 1; from < slots.Length; from = to++)
        {
            var material = MaterialOf(slots[from], main);
            while (to < slots.Length && MaterialOf(slots[to], main) == material && gaps?.Contains(slots[to].Definition.name) != true) to++;
            if (from == 0 && material != main.SharedMaterial) Show(part++, [], main.SharedMaterial, order, main);
            if (from > 0 && gaps?.Contains(slots[from].Definition.name) == true) order += 2;
            Show(part++, slots[from..to], material, order, main);
        }
        for (part = Math.Max(part, 1); part <= parts.Count; part++) parts[part - 1].Enabled = false;
    }

    Material? MaterialOf(LiveSlot slot, MeshRenderer main)
    {
        var material = slotMaterials.TryGetValue(slot.Definition.name, out var own) ? own : main.SharedMaterial;
        return material != null && replacements.TryGetValue(material, out var other) ? other : material;
    }

    // Slots with another material need their own renderer. So do slots in front of a gap where other things are drawn (see `SkeletonGap`).
    // Each renderer lies a hair nearer to the camera than the one before it.
    void Show(int index, ReadOnlySpan<LiveSlot> slots, Material? material, int order, MeshRenderer main)
    {
        if (index == meshes.Count)
        {
            meshes.Add(new() { Name = skeleton!.Name });
            if (index > 0) parts.Add(new SceneObject($"{Name} part {index}", Transform) { Layer = Layer }.Add<MeshRenderer>());
        }
        PoseMesh.Write(pose!, slots, meshes[index]);
        var part = main;
        if (index > 0)
        {
            part = parts[index - 1];
            part.Transform.LocalPosition = new(0, 0, -0.001f * index);
            (part.Enabled, part.sortingLayer, part.order, part.SharedMaterial) = (main.Enabled, main.sortingLayer, order, material);
        }
        part.SharedMesh = meshes[index];
    }
}
