/// The steps by which states move a character: along the ground, rolling, in the air.
public static class MovementUtility
{
    public static void ExchangeTwoControllersPosition(Custom2DController c1, Custom2DController c2) => throw new NotImplementedException();
}
