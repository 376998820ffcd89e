/// The way through each level of the garden map, from its first lantern through its exit.
public static class Routes
{
    /// `leader` matters only in levels where one player rings all the bells, or rides the Potman, and the others stay close.
    public static Steps[] Through(string level, Bot bot, Bot leader) => level switch
    {
        "Orchard" => [.. OrchardWay.Outward(bot), .. OrchardWay.Upward(bot)],
        "Meadow" => [.. MeadowWay.Outward(bot), .. MeadowWay.Homeward(bot)],
        "Bough" => [.. BoughWay.Outward(bot), .. BoughWay.Onward(bot)],
        "HedgeBoss" => [.. HedgeWay.Outward(bot), .. HedgeWay.Onward(bot)],
        "Bench-1" => [.. BenchWay.Along(bot), .. BenchWay.Back(bot), .. BenchWay.Out(bot)],
        "Bench-2" => [.. FingersWay.Outward(bot), .. FingersWay.Onward(bot)],
        "Panes" => [.. PanesWay.Upward(bot), .. PanesWay.Onward(bot)],
        "PotBoss" => [.. PotmanWay.Outward(bot), .. PotmanWay.Onward(bot)],
        "Lights" => [.. LightsWay.Upward(bot), .. LightsWay.Onward(bot)],
        "Supper" => bot == leader ? [.. SupperWay.Outward(bot), .. SupperWay.Homeward(bot)] : [SupperWay.Follow(bot, leader)],
        "DigBoss" => [.. DiggerWay.Inward(bot), .. DiggerWay.OverHim(bot), .. DiggerWay.Onward(bot)],
        "Clay" => ClayWay.Everywhere(bot),
        "Kiln" => [.. bot == leader ? [.. KilnWay.Outward(bot), .. KilnWay.Homeward(bot)] : new[] { KilnWay.Follow(bot, leader) }, .. KilnWay.Back(bot), .. KilnWay.WinLastFight(bot)],
        "MFBoss" => [.. LampWay.Backstage(bot), .. LampWay.UnderTheBoards(bot), .. LampWay.Upward(bot), .. LampWay.Backward(bot), .. LampWay.LastFight(bot)],
        _ => throw new ArgumentException($"There is no route for bots through {level}"),
    };
}
