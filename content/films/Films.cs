namespace Brondelix.Content;

/// All films that lie beside this file. `play --film content/films/NAME.film` makes one.
public sealed class Films : ContentPart
{
    [KeepOnReset] static readonly Dictionary<string, Film> films = new();

    public static Film Called(string name)
    {
        if (!films.TryGetValue(name, out var film)) films.Add(name, film = FilmFile.Read(Project.PathOf($"films/{name}.film")));
        return film;
    }

    public static IEnumerable<string> Names => Directory.GetFiles(Project.PathOf("films"), "*.film").Select(Path.GetFileNameWithoutExtension);

    public override void Add(Pack pack)
    {
        foreach (string name in Names) pack.AddResource(Film.Folder + name, Called(name));
        pack.AddResource(FilmScreens.Opening, FilmScreens.OpeningFilm);
    }
}
