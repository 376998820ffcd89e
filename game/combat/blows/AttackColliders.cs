/// The shapes that a character hits with.
public struct AttackColliders
{
    public Collider attackCol;
    public FightCollider attackColFightCollider;
    public Collider specialAttackCol;
    public FightCollider specialAttackColFightCollider;
    public AdditionnalAttackCollider[] additionnalAttackColliders;

    public readonly ReadOnlySpan<AdditionnalAttackCollider> Additional => additionnalAttackColliders;

    public void FindFightColliders()
    {
        if (attackCol != null) attackColFightCollider = attackCol.Get<FightCollider>();
        if (specialAttackCol != null) specialAttackColFightCollider = specialAttackCol.Get<FightCollider>();
        foreach (var each in Additional)
            if (each is not null && each.attackCol != null) each.attackColFightCollider = each.attackCol.Get<FightCollider>();
    }

    public readonly bool FightColliderInAttackColliders(FightCollider test)
    {
        foreach (var each in Additional)
            if (each is not null && each.attackColFightCollider == test) return true;
        return test == attackColFightCollider || test == specialAttackColFightCollider;
    }

    /// Whether this object is one of the colliders. The additional ones only count if the character has both a main and a special one.
    public readonly bool FightColliderInAttackColliders(Transform test)
    {
        if (HasCollider(test, attackColFightCollider)) return true;
        if (attackColFightCollider == null || specialAttackColFightCollider == null)
        {
            TavikDebug.DebugLog("FightColliderInAttackColliders : the main or the special attack collider is missing");
            return false;
        }
        foreach (var each in Additional)
            if (each is not null && HasCollider(test, each.attackColFightCollider)) return true;
        return HasCollider(test, specialAttackColFightCollider);
    }

    static bool HasCollider(Transform place, FightCollider collider) => collider != null && collider.Transform == place;
}

public class AdditionnalAttackCollider
{
    public Collider attackCol;
    public FightCollider attackColFightCollider;
}
