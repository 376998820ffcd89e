/// Tells a character's body from its weapon in a zone. A weapon that is put away leaves the zone, but its owner doesn't.
static class BodyOrWeapon
{
    public static bool IsBodyOf<T>(this Collider part, out T character) where T : Custom2DController => part.GetAbove<T>().Is(out character) && part == character.GetPhysCol();

    public static bool IsWeapon(this Collider part) => part.Get<HitCollider>() != null && part.GetAbove<Custom2DController>() != null;
}
