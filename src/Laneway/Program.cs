Console.WriteLine("Laneway");
