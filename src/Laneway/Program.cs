using Engine.Desktop;
using Laneway;

GameWindow.Play("Laneway", static world => Contents.AddTo(world.Catalog));
