using Brondelix.Desktop;

if (args.Contains("--help") || args.Contains("-h"))
{
    Console.WriteLine(Options.Help);
    return 0;
}

Options? options = null;
try
{
    options = new Options(args);
    App.Arguments = args;
    using var game = new Player(options);
    game.Run();
}
catch (OperationCanceledException)
{
    return 1;                   // the content builder has already said why there is no content
}
catch (Exception error) when (error is ArgumentException or PlatformNotSupportedException or BundleException)
{
    App.Quit(error.Message);
}
if (App.ExitMessage is null) return 0;

Console.Error.WriteLine(App.ExitMessage);
// Players who start the game by a click never see that line, so a box shows it too. A run that plays itself gets no box, because nobody would close it.
// Wrong arguments get one only on Windows: elsewhere they were typed in a terminal, which shows the line.
if (options is null ? OperatingSystem.IsWindows() : !options.PlaysItself) Window.ShowError(App.ExitMessage);
return 1;
