// later: the cutscenes.
public class CinematicManager : Behaviour
{
    public static bool isInCinematic;
}
