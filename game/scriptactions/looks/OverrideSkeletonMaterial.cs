/*
 * Sets or clears two separate kinds of override on a skeleton in one go: a replacement for the
 * renderer's shared material, or a material for one named slot.
 */
namespace ScriptActions;

public enum OverrideSkeletonMaterialType { Renderer = 0, Slot = 1, RemoveOverride = 2 }

/// Draws a skeleton, or one part of it, with another material, or takes that material off again.
public class OverrideSkeletonMaterial : OneShotAction, IChecked
{
    [Needed] public ScriptVariable<SceneObject> target = new();
    public ScriptVariable<OverrideSkeletonMaterialType> overrideMaterialType = OverrideSkeletonMaterialType.Renderer;
    [Needed] public ScriptVariable<Material> material = new();
    public string slotName = "";

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<SkeletonRenderer>(nameof(target), target, orBelow: true);

    protected override void Act()
    {
        // Removal needs the material too, because it is compared with the overrides in place.
        if (!TavikScriptUtility.IsSafe(target) || !TavikScriptUtility.IsSafe(material) || !target.value.GetBelow<SkeletonRenderer>(true).Is(out var skeleton)) return;
        // The replacement is looked up by this material, so without one the whole-skeleton cases
        // do nothing.
        var own = skeleton.Get<MeshRenderer>().Is(out var surface) ? surface.SharedMaterial : null;
        switch (overrideMaterialType.value)
        {
            case OverrideSkeletonMaterialType.Renderer:
                if (own != null) skeleton.ReplaceMaterial(own, material.value);
                break;
            case OverrideSkeletonMaterialType.Slot:
                if (skeleton.skeleton.FindSlot(slotName) is not null) skeleton.SetSlotMaterial(slotName, material.value);
                break;
            case OverrideSkeletonMaterialType.RemoveOverride:
                // Both kinds are checked, and each is cleared only if it holds the given material;
                // an override with another material stays.
                if (skeleton.SlotMaterial(slotName) == material.value) skeleton.SetSlotMaterial(slotName, null);
                if (own != null && skeleton.ReplacementOf(own) == material.value) skeleton.ReplaceMaterial(own, null);
                break;
        }
    }
}
