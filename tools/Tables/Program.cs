using Tables;

var root = new DirectoryInfo(AppContext.BaseDirectory);
while (!File.Exists(Path.Combine(root.FullName, "Laneway.slnx")))
    root = root.Parent ?? throw new DirectoryNotFoundException("Run this inside the project.");
var data = Path.Combine(root.FullName, "data");

var (texts, mistakes) = AllTables.Make(Path.Combine(data, "tables"));
mistakes.AddRange(LanguageTables.Check(Path.Combine(data, "Text")));
if (mistakes.Count > 0)
{
    mistakes.ForEach(Console.Error.WriteLine);
    return 1;
}
foreach (var name in texts.List())
{
    var path = Path.Combine(data, name);
    Directory.CreateDirectory(Path.GetDirectoryName(path)!);
    File.WriteAllBytes(path, texts.Read(name)!);
    Console.WriteLine(Path.GetRelativePath(Environment.CurrentDirectory, path));
}
return 0;
