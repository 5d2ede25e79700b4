/*
 * Ties playing to Enabled: Run enables the player before it plays a clip, and Rest stops it before
 * disabling it.
 */
namespace Laneway;

/// <summary>What lies parked need not move.</summary>
static class ClipPlayerRests
{
    extension(ClipPlayer player)
    {
        public void Run(string? name = null)
        {
            player.Enabled = true;
            player.Play(name);
        }

        public void Rest()
        {
            player.Stop();
            player.Enabled = false;
        }
    }
}
