using Engine.Desktop;
using Laneway;

return GameWindow.Play("Laneway", static world => Contents.AddTo(world.Catalog));
