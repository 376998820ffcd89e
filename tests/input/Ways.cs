/// Four points at the corners of a rectangle, and a fifth to which no way leads.
/// From the second point, heroes can drop down to the third, but they can't get back up.
public class Ways : GameTest
{
    readonly Graph2D graph = new SceneObject("Ways").Add<Graph2D>();

    public Ways()
    {
        foreach (var place in new Vector2[] { new(0, 0), new(10, 0), new(10, -20), new(0, -20), new(90, 0) }) graph.AddPoint(place);
        graph.AddConnection(0, 1);
        graph.AddConnection(2, 3);
        graph.AddWay(new() { from = 1, to = 2, seconds = 1 });
    }

    string Path(int from, int to) => string.Join(' ', graph.GetBestPath(graph.points[from], graph.points[to]).Select(point => graph.points.IndexOf(point)));

    [Theory]
    [InlineData(0, 3, "1 2 3", 1)]
    [InlineData(3, 0, "", 0)]           // the way from 3 to 0 would lead back up the drop from point 1 to point 2
    [InlineData(0, 4, "", 4)]
    [InlineData(1, 1, "", 1)]
    public void APathLeadsToItsTargetOrIsEmpty(int from, int to, string path, int next)
    {
        Assert.Equal(path, Path(from, to));
        Assert.Same(graph.points[next], graph.GetNextPoint(graph.points[from], graph.points[to], default));
        Assert.Equal(path != "", graph.IsPointsOnSamePath(graph.points[from], graph.points[to]));
    }

    [Fact]
    public void InsertingOrRemovingPointsLeavesTheOtherWaysAlone()
    {
        Assert.Equal(1, graph.InsertPoint(0, 0.5f));
        Assert.Equal("2 3 4", Path(0, 4));
        Assert.True(graph.RemovePoint(1));
        Assert.Equal("1 2 3", Path(0, 3));
        graph.minimalPoints = 5;
        Assert.False(graph.RemovePoint(4));
    }

    [Fact]
    public void AGateShutsItsWayUntilItOpens()
    {
        var gate = new SceneObject("Gate").Add<BoxCollider>();
        graph.ways[0].shutWhileOn = [gate];
        graph.Init();
        Assert.Equal("", Path(0, 3));
        gate.Enabled = false;
        graph.Map.Refresh();
        Assert.Equal("1 2 3", Path(0, 3));
    }

    [Theory]
    [InlineData(0.5f, true, true, NextAttack.upAttack)]
    [InlineData(0.7f, false, true, NextAttack.controlled)]      // this foe can't be grabbed, so the next kind of attack takes the place of the grab
    [InlineData(0.9f, false, false, NextAttack.normalAttack)]
    public void BlowsAreChosenByTheirWeights(float draw, bool canBeGrabbed, bool mayControl, NextAttack chosen)
    {
        Brondelix.Content.Managers.Make();
        GlobalGameplayManager.singleton.GetCurrentModeData().useControlled = mayControl;
        var foe = SceneObject.Template("Foe").Add<AI2DController>();
        foe.Fight = foe.Object.Add<EnemyFight>();
        foe.Fight2D.canBeGrabbed = canBeGrabbed;
        Assert.Equal(chosen, new AttackChoices().GetNext(draw, foe));
    }
}
