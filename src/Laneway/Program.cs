using Engine.Desktop;
using Laneway;

GameWindow.Play("Laneway", Contents.Catalog, "Scenes/Start");
