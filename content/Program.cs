using Brondelix.Content.Puppets;

if (Previews.Paint(args)) return;
Console.WriteLine("Brondelix");
