/// Where heroes come back.
// later: saving and coming back.
public class CheckPoint : Behaviour
{
    public int id;                              // in its level; a save holds it

    public static void ReInit() { }
}
