/// Which part of a character has come into a zone. A weapon that is put away has left it too, but its owner hasn't.
static class Visitors
{
    public static bool IsBodyOf<T>(this Collider part, out T character) where T : Custom2DController => part.GetAbove<T>().Is(out character) && part == character.GetPhysCol();

    public static bool IsWeapon(this Collider part) => part.Get<HitCollider>() != null && part.GetAbove<Custom2DController>() != null;
}
