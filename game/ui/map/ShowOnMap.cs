/// Has the map do one step of its show.
public class ShowOnMap : OneShotAction
{
    [Needed] public AdventureMapSelection map;
    public string step = "";            // one of its operations

    protected override void Act() => new StoredCall(map, step).Run();
}
