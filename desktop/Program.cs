Console.WriteLine("Brondelix");
