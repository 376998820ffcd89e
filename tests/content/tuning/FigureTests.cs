/*
 * Holds comments and tuned fields to the source text they speak of. One test collects the file
 * names that comments give as overriding a value and looks for them on disk; the others ask
 * TunedValues who owns a figure and whether a line reads it.
 */
using System.Text.RegularExpressions;
using Brondelix.Content;

public class FigureTests : GameTest
{
    /// Comments above fields name the files that override their values. When such a file moves, its name there must change, too.
    [Fact]
    public void EveryFileNamedAsOverridingValuesExists()
    {
        // The first letter is left out so that "Overridden in " and "overridden in " both match.
        var lines = Directory.GetFiles(Path.Combine(Project.Root, "game"), "*.cs", SearchOption.AllDirectories).SelectMany(File.ReadLines).Where(line => line.Contains("verridden in "));
        var named = lines.SelectMany(line => Regex.Matches(line, @"content/[\w/.]+\.cs").Select(match => match.Value)).Distinct().ToArray();
        // Assert.All passes on an empty list, so a changed wording of the comments would otherwise
        // go unnoticed.
        Assert.NotEmpty(named);
        Assert.All(named, file => Assert.True(File.Exists(Path.Combine(Project.Root, file)), file));
    }

    [Fact]
    public void AFigureIsFoundWithItsOwners()
    {
        var figures = TunedValues.All("dashDuration").ToArray();
        Assert.Contains(figures, figure => figure is { Class.Name: "PlayerState_Dash", Value: "0.4", Owner: "Rasko" });
        Assert.Contains(figures, figure => figure is { Class.Name: "EnemyGround_Dash", Owner: "Beetle" });
    }

    [Fact]
    public void AFigureThatNoLineReadsIsKnown() =>
        Assert.Equal((true, false), (TunedValues.IsRead(typeof(PlayerState_Dash), "dashDuration"), TunedValues.IsRead(typeof(PlayerState_Dash), nameof(PlayerState_Dash.miniAirDashYForceRatio))));
}
