namespace Brondelix.Engine;

/// Shows a live skeleton in the world, with the materials of the mesh renderer beside it.
public class SkeletonRenderer : Behaviour, IPosed
{
    public Skeleton? skeleton;
    public string skin = "";

    /// What the meshes show.
    record struct Drawn(SkeletonPose? Pose, int Version, bool HasGaps, bool IsSeen);

    SkeletonPose? pose;
    readonly Dictionary<string, Material> slotMaterials = new();
    readonly Dictionary<Material, Material> replaced = new();
    readonly List<MeshRenderer> parts = new();         // beyond the one on this object
    readonly List<Mesh> meshes = new();
    Drawn drawn;

    public SkeletonPose? Pose
    {
        get
        {
            if (skeleton == null) pose = null;
            else if (pose?.Skeleton != skeleton) pose = new(skeleton) { Skin = skin };
            return pose;
        }
    }

    /// What the skeleton's clips call out, for those who want the number and the text.
    public event Action<ClipEvent>? Happened;

    void IPosed.Tell(ClipEvent happening) => Happened?.Invoke(happening);

    /// A material of its own for one slot; null takes it back.
    public void SetSlotMaterial(string slot, Material? material)
    {
        if (material == null) slotMaterials.Remove(slot);
        else slotMaterials[slot] = material;
        drawn = default;
    }

    /// None unless the slot has one of its own.
    public Material? SlotMaterial(string slot) => slotMaterials.GetValueOrDefault(slot);

    /// Draws with another material wherever the first one would be used; null takes it back.
    public void ReplaceMaterial(Material original, Material? by)
    {
        if (by == null) replaced.Remove(original);
        else replaced[original] = by;
        drawn = default;
    }

    /// None unless another is drawn in its place.
    public Material? ReplacementOf(Material original) => replaced.GetValueOrDefault(original);

    internal override void JoinPlay() => AnimationSystem.Skeletons.Add(this);

    internal override void LeavePlay() => AnimationSystem.Skeletons.Remove(this);

    internal override void Removed()
    {
        foreach (var mesh in meshes) DestroyNow(mesh);
    }

    /// Brings what is drawn in line with the pose. It happens by itself before drawing.
    public void Refresh()
    {
        if (Pose is not { } shown) return;
        var main = Object.GetOrAdd<MeshRenderer>();
        var gaps = Get<SkeletonGap>() is { } gap && gap.IsOnAndActive ? gap.slots : null;
        var now = new Drawn(shown, shown.Version, gaps is not null, main.Enabled);
        if (now == drawn) return;
        drawn = now;

        var slots = shown.DrawOrder;
        int part = 0, order = main.order;
        for (int from = 0, to = 1; from < slots.Length; from = to++)
        {
            var material = MaterialOf(slots[from], main);
            while (to < slots.Length && MaterialOf(slots[to], main) == material && gaps?.Contains(slots[to].Data.name) != true) to++;
            if (from == 0 && material != main.SharedMaterial) Show(part++, [], main.SharedMaterial, order, main);
            if (from > 0 && gaps?.Contains(slots[from].Data.name) == true) order += 2;
            Show(part++, slots[from..to], material, order, main);
        }
        for (part = Math.Max(part, 1); part <= parts.Count; part++) parts[part - 1].Enabled = false;
    }

    Material? MaterialOf(LiveSlot slot, MeshRenderer main)
    {
        var material = slotMaterials.TryGetValue(slot.Data.name, out var own) ? own : main.SharedMaterial;
        return material != null && replaced.TryGetValue(material, out var other) ? other : material;
    }

    // What needs a material of its own, or lies in front of a gap, gets a renderer of its own, a hair nearer than the last.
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
