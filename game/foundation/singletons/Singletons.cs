/// Holds the instances of all singleton bases: state of generic types could not be put back between tests.
static class Singletons
{
    public static readonly EngineObject[] Instances = new EngineObject[512];
    [Lasting] static int slots;

    public static int NewSlot() => slots++;
}
