using System.Runtime.InteropServices;

namespace Brondelix.Engine;

/// Writes and reads the source file of a film: first its size and rate, then its song, then its pictures.
public static class FilmFile
{
    public static void Write(string file, Film film)
    {
        using var to = new BinaryWriter(File.Create(file));
        foreach (int number in (int[])[film.width, film.height, film.picturesPerSecond, film.Count, .. film.pictureEnds]) to.Write(number);
        var song = film.song!;
        foreach (int number in (int[])[song.sampleRate, song.channels, song.sampleCount, song.blocks.Length]) to.Write(number);
        to.Write(song.blocks);
        to.Write(film.pictureBytes);
    }

    public static Film Read(string file)
    {
        using var from = new BinaryReader(File.OpenRead(file));
        var film = new Film { Name = Path.GetFileNameWithoutExtension(file), width = from.ReadInt32(), height = from.ReadInt32(), picturesPerSecond = from.ReadInt32(), pictureEnds = new int[from.ReadInt32()] };
        from.BaseStream.ReadExactly(MemoryMarshal.AsBytes(film.pictureEnds.AsSpan()));
        film.song = new() { Name = film.Name, sampleRate = from.ReadInt32(), channels = from.ReadInt32(), sampleCount = from.ReadInt32() };
        film.song.blocks = from.ReadBytes(from.ReadInt32());
        film.pictureBytes = from.ReadBytes(film.pictureEnds[^1]);
        return film;
    }
}
