/// A step of a script: the map plays one part of the show in which the next level opens.
public class PlayMapSequence : OneShotAction
{
    [Needed] public AdventureMapSelection map;
    public string step = "";            // name of one of the map's methods

    protected override void Act() => new StoredCall(map, step).Run();
}
