using Tables;

var root = new DirectoryInfo(AppContext.BaseDirectory);
while (!File.Exists(Path.Combine(root.FullName, "Laneway.slnx")))
    root = root.Parent ?? throw new DirectoryNotFoundException("Run this inside the project.");
var data = Path.Combine(root.FullName, "data");

var (texts, mistakes) = AllTables.Make(Path.Combine(data, "tables"));
// a text that waits for its translation keeps nobody from trying a table
foreach (var name in mistakes is [] ? texts.List() : [])
{
    var path = Path.Combine(data, name);
    Directory.CreateDirectory(Path.GetDirectoryName(path)!);
    File.WriteAllBytes(path, texts.Read(name)!);
    Console.WriteLine(Path.GetRelativePath(Environment.CurrentDirectory, path));
}
mistakes.AddRange(LanguageTables.Check(Path.Combine(data, "Text")));
mistakes.ForEach(Console.Error.WriteLine);
return mistakes is [] ? 0 : 1;
