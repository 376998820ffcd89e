namespace Brondelix.Content;

/// All films that lie beside this file. `play --film content/films/NAME.film` makes one.
public sealed class Films : ContentPart
{
    [Lasting] static readonly Dictionary<string, Film> films = new();

    public static Film Called(string name)
    {
        if (!films.TryGetValue(name, out var film)) films.Add(name, film = FilmFile.Read(Project.File($"films/{name}.film")));
        return film;
    }

    public override void Add(Pack pack)
    {
        foreach (string file in Directory.GetFiles(Project.File("films"), "*.film")) pack.Resource(Film.Folder + Path.GetFileNameWithoutExtension(file), Called(Path.GetFileNameWithoutExtension(file)));
    }
}
