// later: the cutscenes.
public partial class CinematicManager : Behaviour
{
    public static bool isInCinematic;

    public static void StopCurrentCine() { }
    public static void StopCurrentFastCine() { }
    public static void MakeAllPlayerVisibleAgain() { }
}
