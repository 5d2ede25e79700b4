using Engine.Desktop;
using Laneway;

GameWindow.Play("Laneway", Contents.Prepare, "Scenes/Start", Contents.Rehearse);
