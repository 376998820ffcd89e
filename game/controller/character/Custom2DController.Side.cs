// Which side a character fights on. The layers of its weapons and its body decide whom it can hit, and who can hit it.
public partial class Custom2DController
{
    readonly List<(SceneObject part, int layer)> originalLayers = new();

    /// Changes sides. The next full reset undoes it, because the pool may send the character to another fight.
    public void ChangeSide(int attackLayer, int receiverLayer)
    {
        if (damageReceiverCollider != null) MoveToLayer(damageReceiverCollider.Object, receiverLayer);
        if (Fight == null) return;
        var weapons = Fight.attackColliders;
        MoveWeaponToLayer(weapons.attackCol, attackLayer);
        MoveWeaponToLayer(weapons.specialAttackCol, attackLayer);
        foreach (var each in weapons.Additional) MoveWeaponToLayer(each?.attackCol, attackLayer);
    }

    void MoveWeaponToLayer(Collider weapon, int layer)
    {
        if (weapon != null) MoveToLayer(weapon.Object, layer);
    }

    void MoveToLayer(SceneObject part, int layer)
    {
        if (!originalLayers.Exists(each => each.part == part)) originalLayers.Add((part, part.Layer));
        part.Layer = layer;
    }

    void RestoreLayers()
    {
        foreach (var (part, layer) in originalLayers)
            if (part != null) part.Layer = layer;
        originalLayers.Clear();
    }
}
