/// Paints one slot of a live skeleton, or all of it, with another material.
public class SpineOverrideMaterial : Behaviour
{
    public enum OverrideMaterialType { Slot = 0, Renderer = 1 }

    public OverrideMaterialType overrideMaterialType;
    public SkeletonRenderer skeletonAnimator;
    public Material material;
    public string slotName = "";
    public Material originalMaterial;                             // the material to replace when the whole skeleton is repainted
    public MeshRenderer meshRend;                                 // another mesh to repaint along with the whole skeleton

    public override void OnStart()
    {
        if (material == null || skeletonAnimator == null) return;
        if (overrideMaterialType == OverrideMaterialType.Slot)
        {
            skeletonAnimator.SetSlotMaterial(slotName, material);
            return;
        }
        if (originalMaterial != null) skeletonAnimator.ReplaceMaterial(originalMaterial, material);
        if (meshRend != null) meshRend.SharedMaterial = material;
    }

    public void RemoveCustomMaterial()
    {
        if (skeletonAnimator != null) skeletonAnimator.SetSlotMaterial(slotName, null);
    }
}
